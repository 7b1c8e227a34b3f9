using Code.Services.Addressables;
using Code.Services.Audio;
using DayTime = Roamly.Illustration.DayTime;

namespace Code.Services.Advertising;

/// <summary>A market stall as a stage. The puppets come up from behind its counter.</summary>
sealed class PuppetStage : Component
{
    /// <summary>Above all windows, below the curtain between two scenes.</summary>
    const int Order = 990;

    /// <summary>Seconds: when the orange sees the gift, when that opens, and when all is over.</summary>
    const float Seen = 1.35f,
        Opened = 1.75f,
        Over = 3.2f;

    /// <summary>Where the counter begins, and how far down things are that hide behind it.</summary>
    const float Counter = 1290,
        Hidden = 520;

    public static readonly Template Template = new("ads/puppet_show", Build, rectangle: true);

    readonly TaskCompletionSource _end = new();

    public Image Reward { get; private set; } = null!;
    ClipPlayer Player { get; set; } = null!;

    public Task PlayAsync(ISound sound)
    {
        Player
            .Clip!.Call(.1f, () => sound.Play(new ContentReference("sounds/window_open")))
            .Call(Seen, () => sound.Play(new ContentReference("sounds/notification")))
            .Call(Opened, () => sound.Play(new ContentReference("sounds/reward")))
            .Call(Over, _end.SetResult);
        Player.Play();
        return _end.Task;
    }

    static void Build(SceneObject root)
    {
        root.Add<Canvas>(canvas => canvas.SortingOrder = Order);
        Sheet.AsScreen(root);
        root.Layer("Blocker").Add<Blocker>();
        root.Scenery(static vista => [.. Art.Backdrop.At(DayTime.Noon, vista), .. Art.Sights.InTheSky(DayTime.Noon)]);
        var stage = root.Add<PuppetStage>();
        var clip = new Clip().Fade(root.Add<CanvasGroup>(), (0, 0), (.2f, 1), (Over - .25f, 1), (Over, 0));
        var rays = root.Image(new Art.Rays { Strength = .7f }, 540, 720, 1500);
        clip.Scale(rays.Transform, (Opened, 0f), (Opened + .4f, 1f, Ease.Out))
            .Turn(rays.Transform, (Opened, 0f), (Over, 40f, Ease.Linear));
        Gift(root, clip);
        Orange(root, clip);
        stage.Reward = root.Image(Art.Icons.GiftPlum, 540, 700, 380);
        clip.Scale(stage.Reward.Transform, (Opened, 0f), (Opened + .4f, 1f, Ease.Back));
        Stall(root, clip);
        stage.Player = root.Add<ClipPlayer>(player => player.Clip = clip);
    }

    /// <summary>Stands to the right, and opens when the orange has seen it.</summary>
    static void Gift(SceneObject root, Clip clip)
    {
        var gift = root.Group("Gift", Place.Around(790, 1130, 300, 300));
        var closed = gift.Image(Art.Icons.Chest, 790, 1130, 330);
        var open = gift.Image(Art.Icons.ChestOpen, 790, 1130, 330);
        Vector2 home = gift.Rect.AnchoredPosition,
            below = home - new Vector2(0, Hidden);
        clip.Move(gift.Rect, (.75f, below), (1.15f, home, Ease.Back))
            .Turn(gift.Transform, (Seen, 0f), (Seen + .1f, 6f), (Seen + .2f, -6f), (Seen + .3f, 5f), (Opened, 0f))
            .Show(closed.Object, (0, true), (Opened, false))
            .Show(open.Object, (0, false), (Opened, true));
    }

    /// <summary>Comes up with its magnifier, looks about, and is delighted.</summary>
    static void Orange(SceneObject root, Clip clip)
    {
        var orange = root.Group("Orange", Place.Around(330, 1140, 400, 400));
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
                    (.15f, home - new Vector2(0, Hidden)),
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

    static void Stall(SceneObject root, Clip clip)
    {
        root.Across(new Art.Counter { Bare = true }, static vista => vista.Band(Counter, Art.Vista.Height));
        root.Scenery(static vista => vista.Wide ? Art.CounterGoods.At(Counter) : []);
        root.Across(new Art.Awning { Slant = 0 }, static vista => Art.Awning.Over(vista, 230));
        root.Ribbon((170, 250, 740, 122), "ui_puppet_show", new() { Colour = Art.Palette.Plum }, 68);
        root.Label("ui_puppet_show_why", 540, 1530, 60, Art.Role.OutlineMedium, room: 900);
        var bar = root.Bar((160, 1616, 760, 70), 1, colour: Art.Palette.Sun);
        clip.Value(value => bar.Fill.FillAmount = value, (.2f, 0f), (Over - .25f, 1f, Ease.Linear));
    }
}
