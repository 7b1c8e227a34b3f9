using System.Globalization;
using Code.Data;
using Code.Services.Localization;

namespace Code.Challenges;

/// <summary>The introduction of a challenge: a card for each kind, and the time that there is.</summary>
public sealed class IntroPopupView : Component
{
    public PopUp PopUp = null!;
    public Button Confirm = null!;
    public Label Description = null!;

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

    public void SetDescription(int timeLimit)
    {
        if (_localization.GetLocalizedString(Path.Localization.ChallengeFindItem) is { Length: > 0 } text)
            _localization.Write(Description, text.Replace("TIME_LIMIT", timeLimit.ToString(CultureInfo.InvariantCulture)));
    }

    void Construct(ILocalization localization) => _localization = localization;
}
