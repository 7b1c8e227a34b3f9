using System.Globalization;

namespace Code.Challenges;

/// <summary>The introduction of a challenge: a card for each kind, and the time that there is.</summary>
public sealed class IntroPopupView : Component
{
    public PopUp PopUp = null!;
    public Button Confirm = null!;
    public Label Description = null!;

    /// <summary>The strip on which the time stands.</summary>
    public SceneObject Time = null!;

    /// <summary>Where the cards lie, one for each kind.</summary>
    public Place[] Places = [];

    int _count;
    ILocalization _localization = null!;

    /// <summary>Kinds for which there is no room are left to the tray.</summary>
    public void AddItem(ItemDescription item)
    {
        if (_count < Places.Length)
            ItemView.Build(PopUp.Window.Object, Places[_count], _count++).Show(item);
    }

    /// <param name="timeLimit">None if there is no clock.</param>
    public void SetDescription(int? timeLimit)
    {
        Time.IsActive = timeLimit != null;
        if (timeLimit is { } seconds)
            _localization.Write(
                Description,
                () => _localization.Get(Path.Localization.ChallengeFindItem, seconds)?.Replace("TIME_LIMIT", $"{seconds}")
            );
    }

    void Construct(ILocalization localization) => _localization = localization;
}
