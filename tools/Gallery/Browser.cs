namespace Roamly.Gallery;

/// <summary>The frame around the pages: a quay with a tab for each of them.</summary>
sealed class Browser : Component
{
    public static readonly Template Template = new("gallery", Build, rectangle: true);

    /// <summary>The middle of the first row, and from there to the next.</summary>
    const float First = 1802,
        Row = 76;

    SceneObject? _page;
    int _current = -1;

    SceneObject Holder { get; set; } = null!;
    Label Title { get; set; } = null!;
    RectTransform Chosen { get; set; } = null!;

    /// <summary>Turns to a page; beyond the last one comes the first.</summary>
    public void Show(int page)
    {
        page = (page + Pages.All.Length) % Pages.All.Length;
        if (page == _current)
            return;
        int way = Math.Sign(page - _current);
        _current = page;
        if (_page is { } old)
        {
            old.Rect.MoveAnchoredXTo(-40 * way, .12f);
            old.Get<CanvasGroup>()!.FadeTo(0, .12f).Then(old.Destroy);
        }
        var (name, _, build) = Pages.All[page];
        _page = Holder.Layer(name);
        _page.Add<CanvasGroup>();
        build(_page);
        _page.Rect.MoveAnchoredXTo(0, .26f).From(60 * way).With(Ease.Out);
        Title.Text = name;
        Chosen.MoveLocalTo(new(TabAt(page).X - Art.Vista.Column / 2, Screen.Height / 2 - TabAt(page).Y, 0), .24f).With(Ease.Back);
    }

    protected override void OnCreated()
    {
        App.Current.Input.BeforeUpdate += Listen;
        Show(0);
    }

    protected override void OnDestroyed() => App.Current.Input.BeforeUpdate -= Listen;

    /// <summary>The tabs lie in two rows.</summary>
    static int InRow => (Pages.All.Length + 1) / 2;

    static float TabWidth => (Art.Vista.Column - 24) / InRow;

    static Vector2 TabAt(int page) =>
        new(Art.Vista.Column / 2 + (page % InRow - (InRow - 1) / 2f) * TabWidth, First + page / InRow * Row);

    void Listen()
    {
        foreach (var report in App.Current.RawInput.Events)
            if (report is { Kind: RawKind.KeyPressed, Key: Key.Left or Key.Right })
                Show(_current + (report.Key == Key.Right ? 1 : -1));
    }

    static void Build(SceneObject root)
    {
        root.Add<Canvas>();
        Sheet.AsScreen(root);
        root.Scenery(static vista => [.. Art.Backdrop.At(default, vista), .. Art.Sights.InTheSky(default)]);
        root.Across(new Art.Awning { Slant = 0 }, static vista => Art.Awning.Over(vista));
        var holder = root.Layer("Page");
        var title = root.Ribbon((250, 130, 580, 112), "");
        root.Across(new Art.Counter(), static vista => vista.Band(1760, 1920));
        var chosen = root.Image(Art.Panel.Tile(Art.Palette.Coral) with { Corner = 18 }, Art.Vista.Column / 2, First, 78);
        var browser = root.Add<Browser>(browser =>
            (browser.Holder, browser.Title, browser.Chosen) = (holder, title, chosen.Rect)
        );
        for (int i = 0; i < Pages.All.Length; i++)
        {
            int page = i;
            root.Image(Pages.All[i].Icon, TabAt(i).X, TabAt(i).Y, 56).TakesHits = false;
            root.Button(Place.Around(TabAt(i).X, TabAt(i).Y, TabWidth, Row)).Clicked += () => browser.Show(page);
        }
        root.Button(new Art.RoundButton { Colour = Art.Palette.Sun, Sign = Art.Signs.Left }, 120, 190, 100).Clicked += () =>
            browser.Show(browser._current - 1);
        root.Button(new Art.RoundButton { Colour = Art.Palette.Sun, Sign = Art.Signs.Right }, 960, 190, 100).Clicked += () =>
            browser.Show(browser._current + 1);
    }
}
