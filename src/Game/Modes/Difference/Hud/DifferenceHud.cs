using DayTime = Roamly.Illustration.DayTime;

namespace Code.Difference;

/// <summary>Builds the interface of a level: two photos over the sea, and below them what is found.</summary>
sealed class DifferenceHud
{
    /// <summary>The first view of an upright window; the second lies below it.</summary>
    static readonly Place FirstView = (30, 280, 1020, 573.75f);

    const float Spacing = 66,
        HeightShare = .64f;

    /// <summary>Where the pegs hold a photo, as shares of its width.</summary>
    static readonly float[] Pegs = [.16f, .84f];

    public DifferenceGameView Game { get; }
    public DifferenceHeaderView Header { get; }
    public DifferenceProgressView Progress { get; }
    public DifferenceHealthView Health { get; }

    public DifferenceHud(Transform scene, Camera camera)
    {
        var root = new SceneObject("HUD", scene, rectangle: true);
        root.Add<Canvas>(canvas => (canvas.Mode, canvas.Camera) = (CanvasMode.Camera, camera));
        Sheet.AsScreen(root);
        root.Scenery(Sea);
        root.Across(new Art.Awning { Colour = Art.Palette.Sky, Slant = 0 }, static vista => Art.Awning.Over(vista, 82));
        Header = BuildHeader(root);
        var (first, second) = Pair(root);
        var panel = root.Layer("Above banner")
            .Add<AboveBanner>()
            .Object.Image(Art.Panel.Row with { Face = Art.Palette.Paper, Corner = 44, Drop = 12 }, (18, 1550, 1044, 340))
            .Object;
        Progress = Row(panel);
        Health = panel.Add<DifferenceHealthView>(lives =>
            lives.Hearts = [
                .. Enumerable.Range(0, DifferenceHealth.Lives).Select(i => panel.Image(Art.Icons.Heart, 116 + i * 106, 1790, 92)),
            ]
        );
        Game = root.Add<DifferenceGameView>(game =>
            (game.Top, game.Bottom, game.Hint) = (
                first,
                second,
                panel.Hint(Art.Icons.Magnifier, Place.Around(930, 1784, 146, 146), 0)
            )
        );
        root.SetLayerBelow(Layers.UI);
    }

    /// <summary>
    /// The town would disturb here, and so would clouds that move: while the player only looks, nothing has to be drawn.
    /// </summary>
    static IEnumerable<Art.BackdropLayer> Sea(Art.Vista vista) =>
        [
            .. Art.Backdrop.At(DayTime.Noon, vista).SelectMany(layer => AtRest(layer, vista)),
            .. vista.Wide
                ?
                [
                    Art.Sights.Afloat(-380, 1690, 1.7f, Art.Palette.Coral) with
                    {
                        Rock = 0,
                    },
                    Art.Sights.Afloat(-860, 1800, 2.1f, Art.Palette.Sun) with
                    {
                        Rock = 0,
                    },
                    Art.Sights.Afloat(1430, 1800, 2, Art.Palette.Sea) with
                    {
                        Rock = 0,
                    },
                    Art.Sights.Afloat(1920, 1690, 1.6f, Art.Palette.Plum) with
                    {
                        Rock = 0,
                    },
                ]
                : Array.Empty<Art.BackdropLayer>(),
        ];

    /// <summary>What drifts elsewhere lies beside itself as often as the window is wide.</summary>
    static IEnumerable<Art.BackdropLayer> AtRest(Art.BackdropLayer layer, Art.Vista vista)
    {
        float width = layer.Box.Width,
            copies = layer.Drift == 0 ? 0 : MathF.Ceiling((layer.Box.Left - vista.Left) / width),
            left = layer.Box.Left - copies * width;
        for (float x = left; x == left || layer.Drift != 0 && x < vista.Right; x += width)
            yield return new(layer.Drawing, SkiaSharp.SKRect.Create(x, layer.Box.Top, width, layer.Box.Height));
    }

    static DifferenceHeaderView BuildHeader(SceneObject root)
    {
        var header = root.Layer("Header");
        return header.Add<DifferenceHeaderView>(view =>
        {
            view.ReturnButton = header.Button(Art.RoundButton.Back, 82, 166, 108);
            view.SettingsButton = header.Button(Art.RoundButton.Settings, 998, 166, 108);
            view.SettingsButton.Object.Add<ButtonKey>(press => press.Keys = [Key.Escape]);
            view.Title = header.Ribbon((290, 112, 500, 104), Words.Plain(""), new() { Colour = Art.Palette.Coral }, 54);
        });
    }

    static (DifferenceGameSideView First, DifferenceGameSideView Second) Pair(SceneObject root)
    {
        var pair = root.Group("Pair", FirstView with { Height = 2 * FirstView.Height + Spacing });
        var below = FirstView with { Top = FirstView.Bottom + Spacing };
        SceneObject first = pair.Group("First", FirstView),
            second = pair.Group("Second", below);
        SceneObject[] lines = [Line(first), Line(second)];
        DifferenceGameSideView[] views = [Photo(first, 2), Photo(second, 3)];
        pair.Add<DifferenceGameLayout>(layout =>
        {
            (layout.TopView, layout.BottomView) = (first.Rect, second.Rect);
            (layout.MaxHeightScreenPrecent, layout.Spacing) = (HeightShare, Spacing);
            layout.OnTheLine = [.. lines, PegsOf(first), PegsOf(second)];
        });
        return (views[0], views[1]);
    }

    /// <summary>It sags under the photo.</summary>
    static SceneObject Line(SceneObject photo)
    {
        var line = photo.Layer("Line").Add<Image>();
        (line.Art, line.TakesHits) = (new Drawn(new Art.WashingLine()), false);
        (line.Rect.AnchorMin, line.Rect.AnchorMax) = (new(0, 1), Vector2.One);
        (line.Rect.OffsetMin, line.Rect.OffsetMax) = (new(-28, 2), new(28, 48));
        return line.Object;
    }

    static DifferenceGameSideView Photo(SceneObject photo, int cut)
    {
        var card = photo.Layer("Card").Add<Image>();
        card.Art = new Drawn(Art.Panel.Card with { Corner = 26, Line = 6, Tone = 6, Drop = 12, Cut = cut });
        card.Rect.Stretch(-12, -22, -12, -12);
        var picture = photo.Layer("Picture").Add<TextureImage>();
        var frame = photo.Layer("Frame").Add<Image>();
        (frame.Art, frame.TakesHits) = (new Drawn(Art.PhotoFrame.Plain), false);
        return picture.Object.Add<DifferenceGameSideView>(view => view.Image = picture);
    }

    static SceneObject PegsOf(SceneObject photo)
    {
        var pegs = photo.Layer("Pegs");
        foreach (float share in Pegs)
        {
            var peg = new SceneObject("peg", pegs.Transform).Add<Image>();
            (peg.Art, peg.TakesHits) = (new Drawn(new Art.Peg()), false);
            peg.SetNativeSize();
            peg.Rect.AnchorMin = peg.Rect.AnchorMax = new(share, 1);
            peg.Rect.AnchoredPosition = new(0, 16);
        }
        return pegs;
    }

    static DifferenceProgressView Row(SceneObject panel)
    {
        var row = panel.Group("Markers", (58, 1584, 964, 84));
        panel.Image(new Art.Seam(), (60, 1692, 960, 5));
        var count = panel.Label(Words.Plain(""), 540, 1782, 72, room: 200);
        panel.Label("ui_found", 540, 1840, 34, Art.Role.SemiBold, Art.Palette.InkSoft, room: 220);
        return row.Add<DifferenceProgressView>(view => (view.Layout, view.Count) = (row.Add<LineLayout>(), count));
    }
}
