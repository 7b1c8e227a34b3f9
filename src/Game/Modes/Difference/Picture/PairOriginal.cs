using Roamly.Illustration;
using SkiaSharp;

namespace Code.Difference;

/// <summary>
/// Draws a pair once more for whoever looks closely, on any thread. What differs is drawn first, and without all of it nothing is: a
/// single soft spot would give it away.
/// </summary>
public sealed class PairOriginal
{
    const int Zoom = PictureTexture.Zoom;

    readonly PairDrawing _drawing;
    readonly Picture _scene;
    readonly Gist _gist;

    /// <summary>Pixels of the pair for one of the scene.</summary>
    readonly float _scale;

    /// <summary>By their areas among all patches.</summary>
    readonly Dictionary<PixelRect, SKBitmap> _patches = [];

    readonly bool _isAlike;

    public PairOriginal(DifferenceFile file, PairDrawing drawing, byte[] image, byte[] patches)
    {
        (_drawing, _scale) = (drawing, file.Size.X / drawing.Width);
        _scene = Picture.Read(drawing.Scene);
        _gist = new(image);
        var changes = Changes.Read(_scene, drawing.Changes);
        var stored = new Gist(patches);
        _isAlike = true;
        foreach (var (area, corner) in file.Differences.Select(static place => (place.Patch, place.Corner)))
        {
            var drawn = _patches[area] = Draw(SKRectI.Create(corner.X, corner.Y, area.Width, area.Height), changes);
            drawn.SetImmutable();
            _isAlike &= stored.IsIn(drawn, SKRectI.Create(area.X, area.Y, area.Width, area.Height));
        }
    }

    /// <summary>A part of the picture, if it looks like the stored one.</summary>
    public SKImage? Draw(SKRectI part)
    {
        if (!_isAlike)
            return null;
        using var drawn = Draw(part, null);
        return _gist.Accept(drawn, part);
    }

    public SKImage? DrawPatch(SKRectI area) =>
        _isAlike ? SKImage.FromBitmap(_patches[new(area.Left, area.Top, area.Width, area.Height)]) : null;

    SKBitmap Draw(SKRectI part, Changes? changes) =>
        _scene.Draw(
            SKRect.Create(
                _drawing.Left + part.Left / _scale,
                _drawing.Top + part.Top / _scale,
                part.Width / _scale,
                part.Height / _scale
            ),
            _scale * Zoom,
            changes
        );
}
