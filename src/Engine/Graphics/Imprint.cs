using SkiaSharp;

namespace Roamly.Engine;

/// <summary>A print that lies on the pixels of the window as they are: its image begins at this one.</summary>
readonly record struct Imprint(Print Print, SKPointI Corner)
{
    public static Imprint? Of(Print print, SKMatrix place)
    {
        var (image, target) = (print.Image, print.Target);
        bool fits =
            print.Middle == null
            && (target.Width, target.Height) == (image.Width, image.Height)
            && (target.Left, target.Top) == (MathF.Round(target.Left), MathF.Round(target.Top));
        return fits ? new(print, new((int)(place.TransX + target.Left), (int)(place.TransY + target.Top))) : null;
    }
}
