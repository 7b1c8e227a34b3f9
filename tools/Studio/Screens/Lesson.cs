using Roamly.Illustration;
using SkiaSharp;

namespace Roamly.Studio;

/// <summary>
/// A level in which the guide leads the hand. Image has all things in it, Later no longer those that she has shown; the boxes
/// of the items lie in these pictures.
/// </summary>
sealed record Lesson(string Name, SKImage Image, SKImage Later, IReadOnlyList<HiddenItem> Items)
{
    public HiddenItem First => Items[0];

    public static SKPoint MiddleOf(HiddenItem item) => new(item.Box.MidX, item.Box.MidY);
}
