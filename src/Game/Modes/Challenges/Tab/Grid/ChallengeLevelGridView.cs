using System.Globalization;

namespace Code.Challenges;

/// <summary>A level in the list of all levels.</summary>
public sealed class ChallengeLevelGridView : PooledView
{
    public ChallengeCard Card = null!;
    public Label NameLabel = null!,
        LevelLabel = null!,
        ProgressLabel = null!;

    public ChallengeLevelDifficultyView Difficulty = null!;

    /// <summary>The time that there is for it, until it is won.</summary>
    public SceneObject CountRoot = null!;

    ILocalization _localization = null!;

    public override void SetData(PooledData data)
    {
        base.SetData(data);
        Card.Show(Shown);
        NameLabel.Colour = ProgressLabel.Colour = Shown.State == ElementState.Lock ? Art.Palette.InkSoft : Art.Palette.Ink;
        CountRoot.IsActive = Shown.State != ElementState.Complete;
        SetLocalizeText();
    }

    protected override void OnDestroyed() => _localization.OnChangeLanguage -= SetLocalizeText;

    ChallengeLevelGridPooledData Shown => (ChallengeLevelGridPooledData)Data!;

    void Construct(ILocalization localization, ChallengeLevelSelectorGridView selector)
    {
        _localization = localization;
        _localization.OnChangeLanguage += SetLocalizeText;
        Card.Button.Clicked += () => selector.Select(Shown.Level);
    }

    void SetLocalizeText()
    {
        if (Data == null)
            return;
        NameLabel.Text = Shown.Group.GetTitle(_localization);
        LevelLabel.Text = _localization.Get(Path.Localization.ChallengeLevelLabel, Shown.Number) ?? "";
        ProgressLabel.Text = _localization.Get(Path.Localization.ChallengeTimeLabel, Shown.Time) ?? "";
        Difficulty.SetDifficulty(Shown.Level.Difficulty, Shown.State == ElementState.Lock, _localization);
    }
}
