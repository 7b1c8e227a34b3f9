using DayTime = Roamly.Illustration.DayTime;

namespace Code.Services.Advertising;

/// <summary>A market stall as a stage. The puppets come up from behind its counter.</summary>
sealed class PuppetStage : Component
{
    /// <summary>Above everything, the curtain between two scenes included: the show must be seen.</summary>
    const int Order = 1100;

    const float FadeTime = .2f;

    /// <summary>Where the counter begins, and how far down things are that hide behind it.</summary>
    public const float Counter = 1290,
        Hidden = 520;

    readonly TaskCompletionSource _end = new();
    int _act,
        _acts;

    /// <summary>What is heard when.</summary>
    public (float At, string Sound)[] Cues { get; set; } = [];

    /// <summary>What the player gets, if it is for a reward.</summary>
    public Image? Reward { get; set; }

    CanvasGroup Group { get; set; } = null!;
    BarLook Bar { get; set; } = null!;
    ClipPlayer Player { get; set; } = null!;
    float Length { get; set; }

    /// <param name="acts">How often the puppets play the same. The stage stays meanwhile, and its bar tells when all is over.</param>
    public Task PlayAsync(ISound? sound = null, int acts = 1)
    {
        _acts = acts;
        foreach (var (at, cue) in Cues)
            Player.Clip!.Call(at, () => sound?.Play(new ContentReference(cue)));
        Player.Clip!.Call(Length, EndAct);
        Player.Play();
        return _end.Task;
    }

    void EndAct()
    {
        if (++_act < _acts)
            Player.Play();
        else
            _end.SetResult();
    }

    /// <summary>Shows how far the whole show is, so many seconds after an act has begun.</summary>
    void Show(float seconds)
    {
        float since = _act * Length + seconds,
            all = _acts * Length;
        Group.Alpha = Math.Clamp(MathF.Min(since, all - since) / FadeTime, 0, 1);
        Bar.Fill.FillAmount = since / all;
    }

    /// <param name="length">Seconds until all is over.</param>
    /// <param name="puppets">Builds what plays between the sky and the counter.</param>
    public static void Build(
        SceneObject root,
        Words title,
        Words why,
        float length,
        Action<SceneObject, PuppetStage, Clip> puppets
    )
    {
        root.Add<Canvas>(canvas => canvas.SortingOrder = Order);
        Sheet.AsScreen(root);
        root.Layer("Blocker").Add<Blocker>();
        root.Scenery(static vista => [.. Art.Backdrop.At(DayTime.Noon, vista), .. Art.Sights.InTheSky(DayTime.Noon)]);
        var stage = root.Add<PuppetStage>();
        var cast = root.Layer("Puppets");
        var clip = new Clip()
            .Value(stage.Show, (0, 0f), (length, length, Ease.Linear))
            .Fade(cast.Add<CanvasGroup>(), (0, 0), (FadeTime, 1), (length - FadeTime, 1), (length, 0));
        puppets(cast, stage, clip);
        root.Across(new Art.Counter { Bare = true }, static vista => vista.Band(Counter, Art.Vista.Height));
        root.Scenery(static vista => vista.Wide ? Art.CounterGoods.At(Counter) : []);
        root.Across(new Art.Awning { Slant = 0 }, static vista => Art.Awning.Over(vista, 230));
        root.Ribbon((170, 250, 740, 122), title, new() { Colour = Art.Palette.Plum }, 68);
        root.Label(why, 540, 1530, 60, Art.Role.OutlineMedium, room: 900);
        stage.Bar = root.Bar((160, 1616, 760, 70), 1, colour: Art.Palette.Sun);
        stage.Group = root.Add<CanvasGroup>();
        stage.Length = length;
        stage.Player = root.Add<ClipPlayer>(player => (player.Clip, player.IgnoresScale) = (clip, true));
    }
}
