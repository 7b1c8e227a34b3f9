using System.Globalization;
using SkiaSharp;

namespace Code.Challenges;

/// <summary>A group in the list. A press opens it, finished or not.</summary>
public sealed class ChallengeGroupView : PooledView
{
    static readonly SKColor[] Colours = [Art.Palette.Coral, Art.Palette.Sea, Art.Palette.Sky, Art.Palette.Apricot];

    public Button Button = null!;
    public PlacePhoto Photo = null!;
    public Label NameLabel = null!,
        ProgressLabel = null!;

    public BarLook Progress = null!;

    /// <summary>One of them is shown: a finished group has a tick, the others lead on.</summary>
    public SceneObject Tick = null!,
        Arrow = null!;

    ILocalization _localization = null!;
    IAssetsProvider _assetsProvider = null!;

    public static Art.PhotoFrame FrameOf(int place) => new() { Mat = Colours[place % Colours.Length], Width = 11 };

    public override void SetData(PooledData data)
    {
        base.SetData(data);
        bool isComplete = Shown.IsComplete;
        Photo.Look.Frame.Art = new Drawn(FrameOf(Shown.Place));
        Progress.Value = Shown.Group.Levels.Count > 0 ? Shown.CompleteLevel / (float)Shown.Group.Levels.Count : 1;
        Progress.Fill.Art = new Drawn(
            new Art.ProgressFill { Colour = isComplete ? Art.Palette.Leaf : Colours[Shown.Place % Colours.Length] }
        );
        (Tick.IsActive, Arrow.IsActive) = (isComplete, !isComplete);
        SetLocalizeText();
        Photo.Show(Shown.Group.Preview.IsNullOrEmpty() ? null : _assetsProvider.LoadChallengeGroupPreview(Shown.Group));
    }

    protected override void OnDestroyed() => _localization.OnChangeLanguage -= SetLocalizeText;

    ChallengeGroupPolledData Shown => (ChallengeGroupPolledData)Data!;

    void Construct(ILocalization localization, IAssetsProvider assetsProvider, ChallengesGroupSelectorView selector)
    {
        (_localization, _assetsProvider) = (localization, assetsProvider);
        _localization.OnChangeLanguage += SetLocalizeText;
        Button.Clicked += () => selector.Select(Shown.Group);
    }

    void SetLocalizeText()
    {
        if (Data == null)
            return;
        var group = Shown.Group;
        NameLabel.Text = group.GetTitle(_localization);
        ProgressLabel.Text = _localization.Get(Path.Localization.ChallengeLevel, group.Levels.Count, Shown.CompleteLevel) ?? "";
    }
}
