namespace Code.Challenges;

/// <summary>A level in the list of its group. Only an open one can be pressed.</summary>
public sealed class ChallengeLevelView : PooledView
{
    public ChallengeCard Card = null!;
    public Label ItemsCountLabel = null!;

    /// <summary>The first of the things that are searched in it.</summary>
    public Image PreviewItem = null!;

    public ChallengeLevelDifficultyView DifficultyView = null!;

    /// <summary>Its station on the way through the group, with its number as long as it is not won.</summary>
    public Image Station = null!;
    public Label Number = null!;

    /// <summary>The way on to the next station.</summary>
    public Image Line = null!;

    ILocalization _localization = null!;
    IAssetsProvider _assetsProvider = null!;
    IProvisionOpHandle? _loadItemHandle;

    public override void SetData(PooledData data)
    {
        base.SetData(data);
        Card.Show(Shown);
        bool isComplete = Shown.State == ElementState.Complete,
            isLocked = Shown.State == ElementState.Lock;
        Line.Object.IsActive = !Shown.Last;
        Line.Art = new Drawn(new Art.Trail(isComplete ? 1 : 0));
        Station.Art = new Drawn(
            isComplete ? Art.Badge.Done : new Art.Badge { Colour = isLocked ? Art.Palette.Mist : Art.Palette.Sun }
        );
        Number.Text = isComplete ? "" : $"{Shown.Number}";
        Number.Colour = ItemsCountLabel.Colour = isLocked ? Art.Palette.InkSoft : Art.Palette.Ink;
        ItemsCountLabel.Text = $"{Shown.Level.ItemsCount}";
        PreviewItem.Colour = Colour.White.Fade(isLocked ? .55f : 1);
        SetLocalizeText();
        LoadItem();
    }

    protected override void OnDestroyed()
    {
        _localization.OnChangeLanguage -= SetLocalizeText;
        _loadItemHandle?.Dispose();
    }

    ChallengeLevelPooledData Shown => (ChallengeLevelPooledData)Data!;

    void Construct(ILocalization localization, IAssetsProvider assetsProvider, ChallengeLevelSelectorView selector)
    {
        (_localization, _assetsProvider) = (localization, assetsProvider);
        _localization.OnChangeLanguage += SetLocalizeText;
        Card.Button.Clicked += () => selector.Select(Shown.Level);
    }

    void SetLocalizeText()
    {
        if (Data != null)
            DifficultyView.SetDifficulty(Shown.Level.Difficulty, Shown.State == ElementState.Lock, _localization);
    }

    void LoadItem()
    {
        _loadItemHandle?.Dispose();
        _loadItemHandle = null;
        PreviewItem.Enabled = false;
        if (Array.Find(Shown.Group.ItemIcons, icon => icon.Key == $"levels/{Shown.Level.UID}/icon") is { } icon)
            _loadItemHandle = _assetsProvider.LoadChallengeLevelItem(Shown.Level, icon).ProvideTo(PreviewItem);
    }
}
