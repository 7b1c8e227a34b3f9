namespace Code.Services.Advertising;

/// <summary>
/// What the puppets play between two finds, for nothing: the orange looks for something, to the left and to the right, and finds
/// the player.
/// </summary>
static class Intermission
{
    /// <summary>Seconds: when the orange has come up, when it sees the player, and when all is over.</summary>
    const float Up = .45f,
        Found = 1.75f,
        Over = 3;

    public static readonly Template Template = new(
        "ads/intermission",
        static root => PuppetStage.Build(root, "ui_intermission", "ui_take_breath", Over, Play),
        rectangle: true
    );

    static void Play(SceneObject cast, PuppetStage stage, Clip clip)
    {
        var rays = cast.Across(
            new Art.Rays { Strength = .7f },
            static vista => Place.Around(540, 900, vista.Wide ? 3000 : 1900, vista.Wide ? 3000 : 1900)
        );
        clip.Fade(rays.Object.Add<CanvasGroup>(), (Found, 0f), (Found + .3f, 1f, Ease.Out));
        var orange = cast.Image(Art.Icons.Finder, 540, 960, 800).Rect;
        Vector2 home = orange.AnchoredPosition,
            away = home - new Vector2(0, 160);
        clip.Move(
                orange,
                [
                    (0, away - new Vector2(0, PuppetStage.Hidden)),
                    (Up, away, Ease.Back),
                    (.9f, away - new Vector2(230, 0)),
                    (1.45f, away + new Vector2(230, 0)),
                    (Found, away),
                    (Found + .3f, home, Ease.Back),
                    (2.25f, home + new Vector2(0, 60), Ease.Out),
                    (2.45f, home, Ease.In),
                ]
            )
            .Turn(orange, (Up, 0f), (.9f, 9f), (1.45f, -9f), (Found, 0f))
            .Scale(orange, (0, .62f), (Found, .62f), (Found + .3f, 1f, Ease.Back));
        stage.Cues = [(.1f, "sounds/window_open"), (Found, "sounds/notification")];
    }
}
