namespace Roamly.Gallery.Showing;

/// <summary>How things move: eases side by side, a way along a curve, a shake.</summary>
static class Motions
{
    public static void Build(SceneObject page)
    {
        (string Name, Ease Ease)[] eases =
        [
            ("Linear", Ease.Linear),
            ("Out", Ease.Out),
            ("In", Ease.In),
            ("In and out", Ease.InOut),
            ("Back", Ease.Back),
            ("Soft", Ease.Soft),
        ];
        var sheet = page.Image(Art.Panel.Card, (50, 300, 980, 860)).Object;
        for (int i = 0; i < eases.Length; i++)
        {
            float y = 380 + i * 136;
            sheet.Image(new Art.Inset { Corner = 20 }, (330, y - 20, 640, 40));
            sheet.Label(eases[i].Name, 90, y, 42, Art.Role.Bold, align: TextAlign.Left, room: 230);
            var runner = sheet.Image(new Art.Thing("Cat"), 380, y, 100).Rect;
            runner.MoveAnchoredXTo(runner.AnchoredPosition.X + 540, 1.6f).With(eases[i].Ease).Repeat(Loop.YoYo);
        }
        var shaken = page.Button(new Art.Button { Colour = Art.Palette.Coral }, (100, 1230, 400, 150), "Shake", 60);
        shaken.Clicked += () => shaken.Transform.Shake(.4f, 18);
        var coin = page.Image(Art.Icons.Coin, 760, 1300, 130);
        coin.Rect.CircleBy(coin.Rect.AnchoredPosition + new Vector2(0, -110), -360, 3).With(Ease.Linear).Repeat(Loop.Restart);
        var play = page.Image(Art.Icons.Play, 760, 1410, 90);
        play.Transform.ScaleTo(1.3f, .8f).With(Ease.Soft).Repeat(Loop.YoYo);
        var fading = page.Image(Art.Icons.Star, 300, 1500, 150);
        fading.FadeTo(.1f, 1).With(Ease.Soft).Repeat(Loop.YoYo);
        fading.Transform.SpinTo(360, 4).With(Ease.Linear).Repeat(Loop.Restart);
    }
}
