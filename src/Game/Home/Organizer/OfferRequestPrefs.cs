namespace Code.Airplane;

/// <summary>What is remembered of a window that opens by itself.</summary>
public sealed class OfferRequestPrefs
{
    /// <summary>The earliest date there is, if it has never been there.</summary>
    public DateTime FirstOpenTime,
        LastOpenTime;

    /// <summary>The version of the game at the last time.</summary>
    public string LastVersion = "";

    /// <summary>How often it was there on the day of the last time.</summary>
    public int OpenToday;

    /// <summary>The last days on which it was there, one for each time. A clock that was set back comes to some of them again.</summary>
    public List<DateTime> Days = [];
}
