namespace Code.Tutorial;

/// <summary>
/// Several introductions side by side. Each leads to the next one, and the last one out; dots lead to any of them.
/// </summary>
public sealed class ModeIntroView : Component
{
    /// <summary>Pages are as wide as the screen, but never narrower.</summary>
    const int MinScreenWidth = 1200;

    IWindowFactory _windows = null!;
    Tween? _move;
    int _current;

    /// <summary>Lets the whole window go, and calls <see cref="CloseAnimation"/> at its end.</summary>
    public ClipPlayer Animation = null!;

    public float MoveDuration = .35f;

    /// <summary>Holds the pages.</summary>
    public RectTransform List = null!;

    public IReadOnlyList<ModeIntroWindow> IntroWindows = [];

    public IReadOnlyList<ScrollPoint> Points = [];

    static float PageWidth => Math.Max(App.Current.Screen.Width, MinScreenWidth);

    ModeIntroWindow Page => IntroWindows[_current];

    public void CloseAnimation() => _windows.CloseWindow(Object);

    protected override void OnEnabled()
    {
        foreach (var point in Points)
            point.Select += Select;
        App.Current.Screen.Resized += Lay;
        Lay();
        Arrive();
    }

    protected override void OnDisabled()
    {
        foreach (var point in Points)
            point.Select -= Select;
        App.Current.Screen.Resized -= Lay;
        _move?.Kill();
    }

    void Construct(IWindowFactory windows)
    {
        _windows = windows;
        Points[_current].Activate();
        Open();
    }

    /// <summary>
    /// The list is measured from the left edge of the page that is seen, and hangs by the middle of its first page.
    /// </summary>
    void Lay()
    {
        var view = (RectTransform)List.Parent!;
        view.AnchorMin = view.AnchorMax = new(.5f);
        view.Pivot = new(0, .5f);
        view.Size = new(PageWidth, Screen.Height);
        view.AnchoredPosition = new(-PageWidth / 2, 0);
        List.AnchorMin = List.AnchorMax = new(0, .5f);
        List.Pivot = new(.5f / IntroWindows.Count, .5f);
        List.Size = new(IntroWindows.Count * PageWidth, Screen.Height);
        List.AnchoredPosition = new(PlaceOf(_current), 0);
        for (int i = 0; i < IntroWindows.Count; i++)
            IntroWindows[i].Transform.Parent!.LocalPosition = new(i * PageWidth, 0, 0);
    }

    static float PlaceOf(int page) => (.5f - page) * PageWidth;

    /// <summary>Only the page in front can be pressed. On its way there it would hear the key that has brought it.</summary>
    void Arrive()
    {
        foreach (var page in IntroWindows)
            page.Object.Get<CanvasGroup>()!.TakesHits = page == Page;
    }

    void Open()
    {
        Page.StartAnimation.Play();
        Page.Continue.Clicked += Next;
        Page.Close.Clicked += Leave;
    }

    void LeavePage()
    {
        Page.Continue.Clicked -= Next;
        Page.Close.Clicked -= Leave;
    }

    void Next() => GoTo(_current + 1);

    void Select(int page)
    {
        if (page != _current)
            GoTo(page);
    }

    void GoTo(int page)
    {
        if (page >= IntroWindows.Count)
        {
            Leave();
            return;
        }
        LeavePage();
        Points[_current].Deactivate();
        _current = page;
        Points[_current].Activate();
        _move?.Kill();
        _move = List.MoveAnchoredXTo(PlaceOf(page), MoveDuration).With(Ease.Soft).Then(Arrive);
        Open();
    }

    void Leave()
    {
        LeavePage();
        Animation.Play();
    }
}
