namespace Code.Services.Advertising;

/// <summary>What the puppets play for a reward: an orange searches, and finds what the player is about to get.</summary>
static class RewardShow
{
    /// <summary>Seconds: when the orange sees the gift, when that opens, and when all is over.</summary>
    const float Seen = 1.35f,
        Opened = 1.75f,
        Over = 3.2f;

    public static readonly Template Template = new(
        "ads/puppet_show",
        static root => PuppetStage.Build(root, "ui_puppet_show", "ui_puppet_show_why", Over, Play),
        rectangle: true
    );

    static void Play(SceneObject cast, PuppetStage stage, Clip clip)
    {
        var rays = cast.Image(new Art.Rays { Strength = .7f }, 540, 720, 1500);
        clip.Scale(rays.Transform, (Opened, 0f), (Opened + .4f, 1f, Ease.Out))
            .Turn(rays.Transform, (Opened, 0f), (Over, 40f, Ease.Linear));
        Gift(cast, clip);
        Orange(cast, clip);
        stage.Reward = cast.Image(Art.Icons.GiftPlum, 540, 700, 380);
        clip.Scale(stage.Reward.Transform, (Opened, 0f), (Opened + .4f, 1f, Ease.Back));
        stage.Cues = [(.1f, "sounds/window_open"), (Seen, "sounds/notification"), (Opened, "sounds/reward")];
    }

    /// <summary>Stands to the right, and opens when the orange has seen it.</summary>
    static void Gift(SceneObject cast, Clip clip)
    {
        var gift = cast.Group("Gift", Place.Around(790, 1130, 300, 300));
        var closed = gift.Image(Art.Icons.Chest, 790, 1130, 330);
        var open = gift.Image(Art.Icons.ChestOpen, 790, 1130, 330);
        Vector2 home = gift.Rect.AnchoredPosition,
            below = home - new Vector2(0, PuppetStage.Hidden);
        clip.Move(gift.Rect, (.75f, below), (1.15f, home, Ease.Back))
            .Turn(gift.Transform, (Seen, 0f), (Seen + .1f, 6f), (Seen + .2f, -6f), (Seen + .3f, 5f), (Opened, 0f))
            .Show(closed.Object, (0, true), (Opened, false))
            .Show(open.Object, (0, false), (Opened, true));
    }

    /// <summary>Comes up with its magnifier, looks about, and is delighted.</summary>
    static void Orange(SceneObject cast, Clip clip)
    {
        var orange = cast.Group("Orange", Place.Around(330, 1140, 400, 400));
        (Art.Icon Mood, float From, float To)[] moods =
        [
            (Art.Emoji.Thinking, 0, Seen),
            (Art.Emoji.Wow, Seen, Opened + .15f),
            (Art.Emoji.InLove, Opened + .15f, Over + 1),
        ];
        foreach (var (mood, from, to) in moods)
            clip.Show(orange.Image(mood, 330, 1140, 400).Object, (0, from == 0), (from, true), (to, false));
        var magnifier = orange.Image(Art.Icons.Magnifier, 500, 1180, 230);
        Vector2 home = orange.Rect.AnchoredPosition,
            left = home - new Vector2(90, 0),
            jump = home + new Vector2(0, 90);
        clip.Move(
                orange.Rect,
                [
                    (.15f, home - new Vector2(0, PuppetStage.Hidden)),
                    (.5f, home, Ease.Back),
                    (.85f, left),
                    (Seen - .1f, home + new Vector2(60, 0)),
                    (Opened + .15f, home),
                    (Opened + .35f, jump, Ease.Out),
                    (Opened + .55f, home, Ease.In),
                    (Opened + .75f, jump, Ease.Out),
                    (Opened + .95f, home, Ease.In),
                ]
            )
            .Turn(orange.Transform, (.5f, 0f), (.85f, 8f), (Seen - .1f, -8f), (Opened, 0f))
            .Turn(magnifier.Transform, (.5f, 0f), (.7f, 18f), (.9f, -12f), (1.1f, 16f), (Seen, 0f));
    }
}
