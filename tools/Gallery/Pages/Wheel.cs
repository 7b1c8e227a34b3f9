namespace Roamly.Gallery.Showing;

/// <summary>The lucky wheel turns and comes to rest.</summary>
static class Wheel
{
    static readonly (Art.Icon Icon, string Count)[] Prizes =
    [
        (Art.Icons.Coin, "50"),
        (Art.Icons.Magnifier, "×1"),
        (Art.Icons.Coin, "100"),
        (Art.Icons.Magnet, "×2"),
        (Art.Icons.Gift, "×1"),
        (Art.Icons.Compass, "×1"),
        (Art.Icons.Coin, "250"),
        (Art.Icons.Timer, "×2"),
    ];

    public static void Build(SceneObject page)
    {
        var rim = page.Image(new Art.WheelRim(), 540, 780);
        var disc = page.Image(new Art.WheelDisc(), 540, 780).Object;
        const float radius = 387;
        for (int i = 0; i < Prizes.Length; i++)
        {
            // Each prize is put on top and turned to its sector.
            var sector = disc.Group("Sector", Place.Around(540, 780, 2 * radius, 2 * radius));
            sector.Image(Prizes[i].Icon, 540, 780 - radius * Art.WheelDisc.PictureAt, radius * .3f);
            sector.Label(
                Words.Plain(Prizes[i].Count),
                540,
                780 - radius * Art.WheelDisc.WordsAt,
                56,
                Art.WheelDisc.IsLight(i) ? Art.Role.ExtraBold : Art.Role.OutlineMedium,
                room: 160
            );
            sector.Transform.LocalAngle = -i * 45;
        }
        page.Image(new Art.WheelHub(), 540, 780);
        page.Image(new Art.WheelPointer(), 540, 319);
        rim.Object.Add<Lamps>();
        var spin = page.Button(Art.Button.Main, (240, 1480, 600, 168), "Spin", 84);
        float angle = 0;
        spin.Clicked += () =>
        {
            spin.IsInteractable = false;
            float from = angle;
            angle -= 5 * 360 + Chance.Range(0, 8) * 45;
            Tween
                .Value(0, 1, 4.2f, way => disc.Transform.LocalAngle = float.Lerp(from, angle, way))
                .With(new Ease(static t => 1 - MathF.Pow(1 - t, 4)))
                .Of(spin)
                .Then(() => spin.IsInteractable = true);
        };
    }

    /// <summary>The lamps of the rim change four times a second.</summary>
    sealed class Lamps : Component
    {
        static readonly Drawn[] Phases = [new(new Art.WheelRim()), new(new Art.WheelRim { Even = false })];

        protected override void OnUpdate() => Object.Get<Image>()!.Art = Phases[(int)(Time.Now * 4) % 2];
    }
}
