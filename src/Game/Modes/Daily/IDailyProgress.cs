namespace Code.Daily;

/// <summary>What the player has done on each day of the calendar.</summary>
public interface IDailyProgress
{
    void SaveProgress();

    /// <summary>The record of a day, which may be changed. It is saved with the next win.</summary>
    DailyProgressData GetLevel(DateOnly date);

    int GetCompleteCount();
}

/// <summary>The record of a day, as it is saved.</summary>
public sealed class DailyProgressData
{
    public string ID = "";

    public bool Complete,
        Played;

    /// <summary>Taps that found nothing, in all visits.</summary>
    public int ErrorCount;
}
