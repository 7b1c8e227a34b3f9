using SkiaSharp;

namespace Roamly.Engine;

/// <summary>What a window has to know of the game that it shows.</summary>
/// <param name="Name">In the title bar; also the folder where its data lies.</param>
/// <param name="Start">Called once, with the app ready, before the first frame.</param>
public sealed record DesktopGame(string Name, Action Start)
{
    public SKImage? Icon { get; init; }

    /// <summary>What a second copy says if the first one does not answer.</summary>
    public string AlreadyOpen { get; init; } = $"{Name} is already open, but does not answer.";

    /// <summary>What it says when it is asked for help.</summary>
    public string Help { get; init; } = "";
}
