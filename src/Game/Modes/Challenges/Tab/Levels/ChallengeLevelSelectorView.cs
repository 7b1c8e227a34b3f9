namespace Code.Challenges;

/// <summary>The levels of one group. The list begins at the first that is open.</summary>
public sealed class ChallengeLevelSelectorView : Component
{
    public Button ReturnButton = null!;
    public Label Title = null!;
    public PooledScrollRectGridController Controller = null!;
    public ChallengeLevelPooledDataProvider LevelDataProvider = null!;

    ILocalization _localization = null!;
    IChallengeProgress _progress = null!;
    Container _container = null!;

    public event Action? OnReturnClicked;
    public event Action<ChallengeLevelDescriptor>? OnLevelSelected;

    public void Open(ChallengeGroupDescriptor group)
    {
        LevelDataProvider.Group = group;
        SetLocalizeText();
        Controller.Open(_container);
        Controller.MoveTo(ElementStates.FirstOpen(group.Levels, _progress));
        AppHost
            .Analytics.CreateEvent(Path.Analytic.Event.ChallengeOpenCategory)
            .AddParameter(Path.Analytic.Parameter.ChallengeCategory, group.ID)
            .Send();
    }

    public void Select(ChallengeLevelDescriptor level) => OnLevelSelected?.Invoke(level);

    protected override void OnDestroyed() => _localization.OnChangeLanguage -= SetLocalizeText;

    void Construct(ILocalization localization, IChallengeProgress progress, Container container)
    {
        (_localization, _progress, _container) = (localization, progress, container);
        _localization.OnChangeLanguage += SetLocalizeText;
        ReturnButton.Clicked += () => OnReturnClicked?.Invoke();
    }

    void SetLocalizeText()
    {
        if (LevelDataProvider.Group is { } group)
            _localization.Write(Title, () => group.GetTitle(_localization));
    }
}
