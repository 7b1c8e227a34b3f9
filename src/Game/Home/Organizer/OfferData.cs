namespace Code.Airplane;

/// <summary>When a window may open by itself at home, as the configuration says.</summary>
public sealed class OfferData
{
    /// <summary>Every how many starts of the game, and at which of them; never with 0.</summary>
    public int SessionFrequency = 1,
        SessionShift;

    /// <summary>The same for the visits of the home screen since the start.</summary>
    public int MetaFrequency = 1,
        MetaShift;

    /// <summary>How far the player must have come on the journey.</summary>
    public int ShowFromLevel;

    /// <summary>Days from its first time on; 0 for ever.</summary>
    public int AvailableDays;

    /// <summary>Anything but 0 if it comes once in a lifetime.</summary>
    public int ShowOnce;

    /// <summary>How often it may come in a day; 0 for any number.</summary>
    public int ShowToday;

    /// <summary>Minutes since the last time.</summary>
    public int ShowDelay;

    /// <summary>With 1 nothing else opens in the same visit.</summary>
    public int DisableOthers;

    /// <summary>Names the tabs over which it may open; empty for all.</summary>
    public string AllowedTabs = "";
}

/// <summary>The rules of several windows. Those that stand first come first.</summary>
public sealed class OfferDataHandler
{
    public Dictionary<Window, OfferData> Offers = [];
}
