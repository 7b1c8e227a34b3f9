using Code.Airplane;
using Code.Main.RemoteContent;

namespace Code.UI.Event;

/// <summary>An album with a page for each level. It opens at the first that is not won yet.</summary>
public sealed class ValentineWindow : Component
{
    readonly List<IProvisionOpHandle> _photos = [];
    ILocalization _texts = null!;
    EventStarter _starter = null!;
    EventData _season = null!;

    public PopUp PopUp = null!;

    public Button Close = null!,
        Play = null!,
        MoveLeft = null!,
        MoveRight = null!;

    public Label LevelName = null!;

    public Pager Scroll = null!;

    /// <summary>The levels that the album should show, the photo on the page of each, and what tells there that it is won.</summary>
    public (string Level, Image Photo, SceneObject Done)[] Pages = [];

    public IReadOnlyList<LevelDescriptor> Progression { get; private set; } = [];

    public void Construct(
        ILocalization texts,
        IAssetsProvider assets,
        IEventProgress progress,
        EventData season,
        CoreConfig order,
        EventStarter starter
    )
    {
        (_texts, _season, _starter) = (texts, season, starter);
        Progression = [.. Pages.Select(page => order.GetLevelByUid(page.Level)!)];
        foreach (var (level, page) in Progression.Zip(Pages))
        {
            _photos.Add(assets.LoadLevelPreview(level).ProvideTo(page.Photo));
            page.Done.IsActive = season.IsWon(progress.GetData(level.ID));
        }
        Scroll.PageChanged += ChangePage;
        // With everything won, it begins with its first page.
        Scroll.StartingPage = Math.Max(0, Array.FindIndex(Pages, static page => !page.Done.IsActive));
        Scroll.MoveToStartingPage();
        _texts.OnChangeLanguage += ShowName;
    }

    protected override void OnEnabled()
    {
        Close.Clicked += CloseWindow;
        Play.Clicked += StartEvent;
        MoveLeft.Clicked += Scroll.Previous;
        MoveRight.Clicked += Scroll.Next;
    }

    protected override void OnDisabled()
    {
        Close.Clicked -= CloseWindow;
        Play.Clicked -= StartEvent;
        MoveLeft.Clicked -= Scroll.Previous;
        MoveRight.Clicked -= Scroll.Next;
    }

    protected override void OnDestroyed()
    {
        _texts?.OnChangeLanguage -= ShowName;
        foreach (var photo in _photos)
            photo.Dispose();
    }

    void ChangePage(int page)
    {
        ShowName();
        MoveLeft.Object.IsActive = page != 0;
        MoveRight.Object.IsActive = page + 1 != Progression.Count;
    }

    void ShowName() => LevelName.Text = _texts.GetLocalizedString(Progression[Scroll.CurrentPage].DisplayedName) ?? "";

    void StartEvent() => _starter.Play(Progression[Scroll.CurrentPage], _season);

    void CloseWindow() => PopUp.Close();
}
