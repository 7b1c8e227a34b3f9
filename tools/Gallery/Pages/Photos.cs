namespace Roamly.Gallery.Showing;

/// <summary>The things of a level, and pictures on the line.</summary>
static class Photos
{
    public static void Build(SceneObject page)
    {
        page.Across(new Art.WashingLine(), static vista => Art.WashingLine.Across(vista));
        for (int i = 0; i < 2; i++)
        {
            float x = 290 + i * 500;
            var card = page.Image(Art.Panel.Card with { Cut = i }, (x - 220, 352, 440, 560)).Object;
            card.Photo(
                new Art.PhotoFrame { Mat = i == 0 ? Art.Palette.Coral : Art.Palette.Sky },
                (x - 196, 376, 392, 400),
                Snapshots.Evening,
                isLocked: i == 1
            );
            if (i == 1)
                card.Image(Art.Icons.Lock, x, 576, 130);
            card.Label(i == 0 ? "Evening bay" : "Still locked", x, 836, 50, room: 400);
            foreach (int end in new[] { -1, 1 })
                page.Image(new Art.Peg(), x + end * 140, 360);
        }
        page.Across(Art.Counter.Tray, static vista => vista.Band(980, 1240));
        string[] kinds = ["Cat", "Penguin", "Cactus", "Kite", "Anchor"];
        for (int i = 0; i < kinds.Length; i++)
            Cell(page, (60 + i * 196, 1020, 168, 184), kinds[i], i);
        page.Label("Tap a cell to find one more", 540, 1290, 38, Art.Role.OutlineMedium);

        page.Image(new Art.ItemBox(), (60, 1340, 960, 200));
        var inside = page.Group("Inside", new Art.ItemBox().Inside(new Place(60, 1340, 960, 200)));
        inside.Add<RectMask>();
        var band = inside.Group("Band", (86, 1350, 1400, 180));
        for (int i = 0; i < 8; i++)
            band.Image(new Art.Thing(kinds[i % kinds.Length]), 170 + i * 180, 1450, 150);
        band.Rect.MoveAnchoredXTo(band.Rect.AnchoredPosition.X - 480, 4).With(Ease.Soft).Repeat(Loop.YoYo);
        page.Label("What leaves a clipped area is cut off", 540, 1600, 38, Art.Role.OutlineMedium);
    }

    static void Cell(SceneObject page, Place place, string kind, int found)
    {
        var cell = page.Cell(place, Words.Plain($"{found}/5"));
        cell.Item.Art = new Drawn(new Art.Thing(kind));
        cell.IsTarget = found == 1;
        cell.Object.Add<Button>().Clicked += () =>
        {
            found = found % 5 + 1;
            cell.Count.Text = $"{found}/5";
            cell.IsComplete = found == 5;
            cell.Transform.ScaleTo(1, .22f).From(new Vector3(1.12f, 1.12f, 1)).With(Ease.Out);
        };
    }
}
