namespace Roamly.Gallery.Showing;

/// <summary>Content that is larger than its place.</summary>
static class Lists
{
    public static void Build(SceneObject page)
    {
        Pages(page);
        Column(page);
        Grid(page);
    }

    /// <summary>Cards that come to rest one by one.</summary>
    static void Pages(SceneObject page)
    {
        const float width = 560;
        var view = page.Group("Pager", (260, 300, width, 480));
        view.Add<Blocker>();
        var content = new SceneObject("Cards", view.Transform);
        content.Add<LineLayout>(line => line.Padding = default);
        content.Add<ContentFitter>(fitter => fitter.Width = true);
        content.Rect.Size = new(width, 480);
        for (int i = 0; i < 6; i++)
        {
            var slot = new SceneObject("Card", content.Transform);
            Sheet.AsPart(slot, width, 480);
            var card = slot.Image(Art.Panel.Card with { Cut = i }, (20, 0, width - 40, 450)).Object;
            card.Image(new Art.ProfileFace(i), width / 2, 200, 260);
            card.Label(Words.Plain($"Page {i + 1}"), width / 2, 390, 50, room: 400);
        }
        var scroll = view.Add<ScrollRect>(scroll =>
            (scroll.Content, scroll.IsHorizontal, scroll.IsVertical) = (content.Rect, true, false)
        );
        var pager = view.Add<Pager>(pager => (pager.Scroll, pager.PageWidth, pager.StartingPage) = (scroll, width, 1));
        page.Button(new Art.RoundButton { Colour = Art.Palette.Sun, Sign = Art.Signs.Left }, 74, 530).Clicked += pager.Previous;
        page.Button(new Art.RoundButton { Colour = Art.Palette.Sun, Sign = Art.Signs.Right }, 1006, 530).Clicked += pager.Next;
    }

    static void Column(SceneObject page)
    {
        var content = Frame(page, (50, 830, 480, 820), out var scroll);
        content.Add<LineLayout>(line => (line.Axis, line.Spacing, line.Padding) = (Axis.Vertical, 16, Insets.Even(16)));
        content.Add<ContentFitter>(fitter => fitter.Height = true);
        string[] countries = [.. Art.Flag.Countries.Order()];
        foreach (string country in countries)
        {
            var row = new SceneObject(country, content.Transform);
            Sheet.AsPart(row, 432, 110);
            var panel = row.Image(Art.Panel.Row with { Corner = 30, Drop = 7, Line = 5 }, (0, 0, 432, 104)).Object;
            panel.Image(new Art.Flag(country), 90, 50, 90);
            panel.Label(Words.Plain(country.ToUpperInvariant()), 170, 50, 46, align: TextAlign.Left, room: 240);
        }
    }

    static void Grid(SceneObject page)
    {
        var content = Frame(page, (560, 830, 480, 820), out var scroll);
        content.Add<GridLayout>(grid =>
            (grid.CellSize, grid.Spacing, grid.Padding, grid.ConstraintCount) = (new(136), new(12), Insets.Even(18), 3)
        );
        content.Add<ContentFitter>(fitter => fitter.Height = true);
        for (int i = 0; i < 42; i++)
        {
            var cell = new SceneObject("Face", content.Transform);
            Sheet.AsPart(cell, 136, 136);
            cell.Avatar((4, 4, 128, 128), new(i), new((Art.Rim)(i % 8)) { Colour = Art.Palette.Tabs[i % 5] });
        }
    }

    /// <summary>A sunken field with a list in it.</summary>
    static SceneObject Frame(SceneObject page, Place place, out ScrollRect scroll)
    {
        var view = page.Image(new Art.Inset(), place).Object;
        view.Add<RectMask>(mask => mask.Inset = Insets.Even(3));
        var content = new SceneObject("Content", view.Transform);
        content.Rect.Size = new(place.Width, place.Height);
        scroll = view.Add<ScrollRect>(scroll => scroll.Content = content.Rect);
        return content;
    }
}
