namespace Code.Core.PvP;

/// <summary>The search, from the first face that rolls past to the badges that fly into the match.</summary>
static class SearchWindowTemplate
{
    /// <summary>Above the windows of scenes, below those that survive them.</summary>
    const int Order = 940;

    const float Badge = 340;

    static readonly Place Rival = Place.Around(760, 560, Badge, Badge);

    public static readonly Template Template = new("windows/versus_search", Build, rectangle: true);

    /// <summary>Draws both halves of the field before they show, or one would come after the other.</summary>
    public static Task PrepareAsync() =>
        Step.All([
            Scenery.Prepare(new Art.DuelField(Art.DuelPart.Rival), Everywhere),
            Scenery.Prepare(new Art.DuelField(Art.DuelPart.Player), Everywhere),
        ]);

    static void Build(SceneObject root)
    {
        root.Add<Canvas>(static canvas => canvas.SortingOrder = Order);
        Sheet.AsScreen(root);
        var all = root.Layer("All");
        all.Layer("Blocker").Add<Blocker>();
        var group = all.Add<CanvasGroup>();
        Play(all, new Clip().Fade(group, (0, 0), (.2f, 1)));
        var search = root.Add<SearchWindowFacade>(search => search.Group = group);
        var stage = new SearchStage { Search = search };
        BuildField(all, stage);
        search.Player = PvPGameIconFacade.Build(all, Place.Around(320, 1270, Badge, Badge));
        var faces = BuildFaces(stage.Rolling = all.Layer("Rolling"));
        search.Opponent = PvPGameIconFacade.Build(all, Rival);
        (search.Frame, faces.Rival) = (search.Opponent.Frame, search.Opponent.Icon);
        stage.Words = all.Layer("Words").Add<CanvasGroup>();
        BuildSearch(stage.Words.Object, stage);
        BuildRival(stage.Words.Object, stage);
        BuildPlayer(stage.Words.Object, stage);
        search.Magnifier = all.Image(Art.Icons.Magnifier, 920, 684, 220).Rect;
        search.Animator = root.Add<StateMachine>(machine => stage.Compose(machine, faces));
        root.Add<TemplateContext>(context => context.Installers = [new SearchWindowInstaller(search, faces)]);
    }

    static SkiaSharp.SKRect Everywhere(Art.Vista vista) => vista.Whole;

    static void Play(SceneObject on, Clip clip) => on.Add<ClipPlayer>(player => (player.Clip, player.PlaysAtOnce) = (clip, true));

    /// <summary>Two halves that part along their border. The light around the rival keeps to the upper one.</summary>
    static void BuildField(SceneObject all, SearchStage stage)
    {
        stage.Upper = Half(Art.DuelPart.Rival);
        stage.Light = stage.Upper.Object.Image(new Art.Rays { Count = 16, Strength = .8f }, 750, 580, 860).Object;
        Play(stage.Light, new Clip { Loops = true }.Turn(stage.Light.Transform, (0, 0), (24, -360, Ease.Linear)));
        stage.Lower = Half(Art.DuelPart.Player);
        stage.Search.Pattern = all.Layer("Pattern").Add<Image>();

        RectTransform Half(Art.DuelPart part)
        {
            var half = all.Layer(part.ToString());
            half.Across(new Art.DuelField(part), Everywhere);
            return half.Rect;
        }
    }

    /// <summary>A column of faces behind a frame.</summary>
    static OpponentWindowFacade BuildFaces(SceneObject on)
    {
        const int count = OpponentWindowFacade.Faces + 3;
        var frame = new Art.ProfileFrame(Art.Rim.Scallops) { Colour = Art.Palette.Coral };
        Place hole = frame.Inside(Rival);
        on.Image(new Art.UnknownFace(), hole);
        var mask = on.Group("Hole", hole);
        mask.Add<RectMask>();
        var column = mask.Group("Faces", hole with { Height = hole.Height * count });
        (column.Rect.Pivot, column.Rect.AnchoredPosition) = (new(0, 1), default);
        var faces = on.Add<OpponentWindowFacade>(faces =>
        {
            faces.IconPlane = column.Rect;
            faces.Opponents =
            [
                .. Enumerable
                    .Range(0, count)
                    .Select(i => column.Group("Face", hole with { Top = hole.Top + i * hole.Height }).Add<Image>()),
            ];
        });
        on.Image(frame, Rival);
        return faces;
    }

    /// <summary>What says that somebody is searched, or has been found.</summary>
    static void BuildSearch(SceneObject on, SearchStage stage)
    {
        var search = stage.Search;
        stage.Waiting = on.Layer("Waiting").Add<CanvasGroup>();
        var waiting = stage.Waiting.Object;
        search.PrepareLabel = waiting.Ribbon((210, 110, 660, 124), "ui_finding_rival", new() { Colour = Art.Palette.Plum });
        var words = Place.Around(300, 510, 440, 190);
        search.SearchLabel = waiting.Label("ui_searching", words, 60, Art.Role.OutlineMedium, paragraph: true);
        for (int i = 0; i < 3; i++)
        {
            var dot = waiting.Image(new Art.Badge { Colour = Art.Palette.Cream }, 240 + i * 60, 650, 38);
            float turn = i * .2f;
            var swelling = new Clip { Loops = true };
            swelling.Scale(dot.Transform, (0, .65f), (turn, .65f), (turn + .25f, 1), (turn + .5f, .65f), (1.1f, .65f));
            Play(dot.Object, swelling);
        }
        Place found = Place.Around(540, 214, 920, 162);
        search.Found = on.Group("Found", found).Add<Cheer>(cheer => (cheer.Place, cheer.Letters, cheer.Bend) = (found, 128, 34));
    }

    static void BuildRival(SceneObject words, SearchStage stage)
    {
        stage.Stranger = words.StrangersPlate(760, 780);
        var (flag, name) = words.Plate(760, 780, Words.Plain(""));
        (stage.Search.Opponent.Flag, stage.Plate) = (flag, (RectTransform)name.Transform.Parent!);
        name.Object.Add<OpponentProfileName>(view => view.Label = name);
        stage.Wins = WinsOf<OpponentWinView>(words, Place.Around(262, 560, 340, 110));
        (float X, float Y, float Size)[] stars = [(500, 420, 54), (986, 400, 62), (1010, 690, 42), (506, 640, 36)];
        stage.Stars = [.. stars.Select(star => words.Image(Art.Icons.Star, star.X, star.Y, star.Size).Transform)];
    }

    static void BuildPlayer(SceneObject words, SearchStage stage)
    {
        words.PlayerPlate(320, 1490);
        WinsOf<PlayerWinView>(words, Place.Around(780, 1240, 390, 110));
        var prize = words.Stock(Art.Icons.Coin, Place.Around(780, 1384, 390, 110), Words.Plain(""), 50).Amount;
        prize.Object.Add<PvPPrize>(view => (view.Count, view.Shown) = (prize, prize.Transform.Parent!.Object));
        var sign = words.Sign(540, 960, 208);
        Play(sign, new Clip { Loops = true }.Scale(sign.Transform, (0, 1), (.6f, 1.08f), (1.2f, 1)));
        var cancel = stage.Search.CancelLoading = words.Button(Art.Button.Quiet, (290, 1660, 500, 144), "ui_cancel", 60);
        cancel.Object.Add<ButtonKey>(static press => press.Keys = [Key.Escape]);
        stage.Cancel = cancel.Object.Add<CanvasGroup>();
    }

    static RectTransform WinsOf<T>(SceneObject words, Place place)
        where T : CountView, new()
    {
        var count = words.Stock(Art.Icons.Trophy, place, Words.Plain(""), 50).Amount;
        count.Object.Add<T>(view => (view.Count, view.IsInWords) = (count, true));
        return (RectTransform)count.Transform.Parent!;
    }
}
