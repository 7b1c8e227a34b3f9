using SkiaSharp;
using RemoteConfig = Code.Data.Path.RemoteConfig;

namespace Code.Core.PvP;

/// <summary>The panel over a match: who plays, what they have found, and how far they are on the way to the cup.</summary>
sealed class MatchPanel : HudPart
{
    /// <summary>So much of the picture's upper edge the panel and its pins may cover.</summary>
    const float Height = 430;

    /// <summary>Most frames stick out.</summary>
    const float Badge = 136;

    /// <summary>How high the panel is with the way to the cup and without it.</summary>
    const float Whole = 262,
        Short = 176;

    /// <summary>How far down bubbles hang.</summary>
    const float BubbleY = 448;

    /// <summary>The colours of both sides. In a match they are always these, whatever frames the two have.</summary>
    public static readonly SKColor Own = Art.Palette.Coral,
        Other = Art.Palette.Sky;

    /// <summary>Opposite the one that leaves the match.</summary>
    public static readonly Place EmojiButton = Place.Around(998, 420, 108, 108);

    static readonly Place Track = (80, 221, 920, 30);

    PvPGameIconFacade _player = null!,
        _opponent = null!;
    PvPPlayerScoreFacade _score = null!;
    BotGameFacade _botScore = null!;
    Button _emoji = null!;
    EmojiElementFacade _playerBubble = null!,
        _opponentBubble = null!;

    [Inject]
    readonly PvPCoreConfig _match = null!;

    public override void Build(GameUI hud)
    {
        bool hasTrack = AppHost.RemoteConfig.Get<string>(RemoteConfig.Keys.PvPMode) == RemoteConfig.PvPMode.StateV1;
        var look = Art.Panel.Row with { Face = Art.Palette.Paper, Corner = 54, Drop = 14, Tone = 9 };
        var panel = hud.Object.Image(look, (20, 24, 1040, hasTrack ? Whole : Short)).Object;
        panel.Sign(540, 108, 112);
        _player = PvPGameIconFacade.Build(panel, Place.Around(112, 112, Badge, Badge));
        _opponent = PvPGameIconFacade.Build(panel, Place.Around(968, 112, Badge, Badge));
        _player.Name = Name(panel, 208, TextAlign.Left);
        _player.Name.Object.Add<PlayerProfileName>(name => name.Label = _player.Name);
        _opponent.Name = Name(panel, 872, TextAlign.Right);
        _opponent.Name.Object.Add<OpponentProfileName>(name => name.Label = _opponent.Name);
        var score = Score(panel, 208, TextAlign.Left, Own);
        _score = score.Object.Add<PvPPlayerScoreFacade>(view => view.Score = score);
        var botScore = Score(panel, 872, TextAlign.Right, Other);
        _botScore = botScore.Object.Add<BotGameFacade>(view => view.Count = botScore);
        if (hasTrack)
            BuildTrack(panel);
        BuildButtons(hud);
    }

    public override void InstallBindings()
    {
        Container.BindInterfaces<TopBar>().AsSingle().WithArguments(new TopBar.Settings { Size = Height });
        Container.BindInterfaces<PvPGameProfile>().AsCached().WithArguments(_opponent, _match.GetOpponentData());
        Container.BindInterfaces<PvPGameProfile>().AsCached().WithArguments(_player, _match.GetPlayerData());
        Container.BindInterfaces<PvPPlayerScore>().AsSingle().WithArguments(_score);
        Container.BindInterfaces<SearchIconAnimation>().AsSingle().WithArguments(_player, _opponent);
        Container.Install(new BotInstaller(_botScore));
        Container.BindInterfaces<BotEmojiSender>().AsSingle().WithArguments(_opponentBubble, new BotEmojiSender.Settings());
        Container.BindInterfaces<EmojiOpenButton>().AsSingle().WithArguments(_emoji, _playerBubble);
    }

    static Label Name(SceneObject panel, float x, TextAlign align) =>
        panel.Label(Words.Plain(""), x, 78, 38, Art.Role.Bold, Art.Palette.InkSoft, align, 240);

    /// <summary>It grows towards the middle when it beats.</summary>
    static Label Score(SceneObject panel, float x, TextAlign align, SKColor colour)
    {
        var label = panel.Label(Words.Plain("0"), x, 140, 82, Art.Role.ExtraBold, colour, align, 190);
        label.Rect.Pivot = new(align == TextAlign.Left ? 0 : 1, .5f);
        Sheet.Lay(label.Rect, (align == TextAlign.Left ? x : x - 190, 140 - 82, 190, 164));
        return label;
    }

    /// <summary>The settings can wait until the match is over: their place belongs to the emoji.</summary>
    void BuildButtons(GameUI hud)
    {
        hud.Setting.Object.IsActive = false;
        Sheet.Lay(hud.Close.Rect, Place.Around(82, EmojiButton.MidY, 108, 108));
        hud.Close.Object.Add<ButtonKey>(static press => press.Keys = [Key.Escape]);
        _emoji = hud.Object.Button(new Art.RoundButton { Icon = Art.Emoji.Smile, Share = .7f }, EmojiButton);
        _playerBubble = EmojiElementFacade.Build(hud.Object, 250, BubbleY);
        _opponentBubble = EmojiElementFacade.Build(hud.Object, 830, BubbleY);
    }

    static void BuildTrack(SceneObject panel)
    {
        var road = panel.Image(new Art.ProgressTrack(), Track).Object;
        road.Add<PvPProgressBar>(bar =>
        {
            var fills = road.Layer("Fills");
            (bar.EnemyFill, bar.PlayerFill) = (Fill(fills, Other), Fill(fills, Own));
            road.Layer("Stages").Add<PvPStateUpdater>(stages => stages.Track = Track);
            var pins = road.Layer("Pins");
            (bar.Enemy, bar.Player) = (Pin(pins, PvPUserIcon.Type.Bot), Pin(pins, PvPUserIcon.Type.Player));
        });
    }

    static BarLook Fill(SceneObject fills, SKColor colour)
    {
        var layer = fills.Group("Fill", Track);
        return layer.Add<BarLook>(bar =>
        {
            bar.Fill = layer.Image(new Art.ProgressFill { Colour = colour }, Track);
            bar.Value = 0;
        });
    }

    /// <summary>A face that hangs below the way, with its tip at the start.</summary>
    static RectTransform Pin(SceneObject pins, PvPUserIcon.Type user)
    {
        var pin = pins.Group("Pin", Place.Around(Track.Left, Track.MidY, 0, 0));
        var hanging = pin.Layer("Face");
        hanging.Image(new Art.DuelPin(ColourOf(user)), Track.Left, Track.MidY + 30).TakesHits = false;
        Face(hanging, Place.Around(Track.Left, Track.MidY + 78, 86, 86), user);
        return pin.Rect;
    }

    static SKColor ColourOf(PvPUserIcon.Type user) => user == PvPUserIcon.Type.Player ? Own : Other;

    /// <summary>The face of one side, in its colour.</summary>
    public static void Face(SceneObject on, Place place, PvPUserIcon.Type user)
    {
        var (face, frame) = on.Avatar(place, new(0), new() { Colour = ColourOf(user) });
        face.TakesHits = frame.TakesHits = false;
        face.Object.Add<PvPUserIcon>(view => (view.Icon, view.User) = (face, user));
    }
}
