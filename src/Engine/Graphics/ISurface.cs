using SkiaSharp;

namespace Roamly.Engine;

/// <summary>Where a finished frame is drawn: the window, or a picture in memory.</summary>
public interface ISurface
{
    /// <summary>The graphics card's context, or none where the processor draws.</summary>
    GRContext? Gpu { get; }

    /// <summary>The canvas of the next frame, in pixels.</summary>
    SKCanvas Begin();

    /// <summary>Shows what has been drawn since <see cref="Begin"/>.</summary>
    /// <param name="moved">Where it differs from the last picture; everywhere, if nothing is said.</param>
    void Present(SKRegion? moved);
}
