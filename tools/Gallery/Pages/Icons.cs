/*
 * Collects small drawings into one array and shows them in a grid six across that can be scrolled.
 * The view carries the mask and the scrolling; the content inside it carries the grid and grows
 * with its rows. Each drawing is fitted into a cell of its own.
 */
namespace Roamly.Gallery.Showing;

/// <summary>Everything small, in a list that is pulled.</summary>
static class Icons
{
    public static void Build(SceneObject page)
    {
        Art.Drawing[] all =
        [
            .. Art.Icon.All.Values,
            .. Art.Signs.All,
            .. Enum.GetValues<Art.Mode>().Select(mode => new Art.Medal(mode)),
            .. Enum.GetValues<Art.Amount>().Select(amount => new Art.Supply(Art.Icons.Magnet, amount)),
            .. Enumerable.Range(0, Art.ProfileFace.Count).Select(face => new Art.ProfileFace(face)),
        ];
        var view = page.Image(Art.Panel.Card, (50, 300, 980, 1360)).Object;
        view.Add<RectMask>(mask => mask.Inset = Insets.Even(9));
        var content = new SceneObject("Icons", view.Transform);
        content.Rect.Size = new(980, 1360);
        // Six cells of 130, five gaps of 20 and two margins of 40 make 960, which fits the width
        // of 980.
        content.Add<GridLayout>(grid =>
            (grid.CellSize, grid.Spacing, grid.Padding, grid.ConstraintCount) = (new(130), new(20), Insets.Even(40), 6)
        );
        // Lets the height follow the rows; at a fixed 1360 the lower ones would lie outside the
        // content.
        content.Add<ContentFitter>(fitter => fitter.Height = true);
        foreach (var drawing in all)
        {
            var cell = new SceneObject("Icon", content.Transform);
            Sheet.AsPart(cell, 130, 130);
            // The smaller ratio keeps both sides within 120 and the shape unchanged: 60 by 40 is
            // doubled to 120 by 80.
            float scale = MathF.Min(120 / drawing.Size.Width, 120 / drawing.Size.Height);
            cell.Image(drawing, 65, 65, drawing.Size.Width * scale);
        }
        view.Add<ScrollRect>(scroll => scroll.Content = content.Rect);
    }
}
