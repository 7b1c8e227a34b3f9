namespace Code.Analytic;

/// <summary>
/// Tells the publisher of one visit to a level: that it has begun, and that it was won or left. A mode derives its own report
/// from this one and says when; <see cref="SearchReport"/> knows that for all levels in which things are searched.
/// </summary>
public abstract class LevelReport(IGeneralStatsTracker wins)
{
    protected int Hints { get; set; }

    /// <summary>Those of the hints that were not free.</summary>
    protected int PaidHints { get; set; }

    /// <summary>What the level is called.</summary>
    protected abstract string Level { get; }

    /// <summary>How it is played.</summary>
    protected abstract string Mode { get; }

    /// <summary>Which level it is for the player in this mode, from 1.</summary>
    protected abstract int Number { get; }

    /// <summary>Things found so far.</summary>
    protected abstract int Found { get; }

    /// <summary>Seconds of play.</summary>
    protected abstract double Seconds { get; }

    protected virtual string Details =>
        Json.Write(
            new LevelAnalytic
            {
                time_total = Seconds,
                items_total = Found,
                hints_used = Hints,
                hints_additional_used = PaidHints,
            }
        );

    static PelloqTracking Tracking => PelloqManager.Instance.Tracking;

    protected virtual void CountHint(HintPrice price)
    {
        Hints++;
        if (price != HintPrice.Free)
            PaidHints++;
    }

    protected void TellStart() => Tracking.TrackLevelStarted(Level, Number, Mode, wins.GetWinCount() + 1);

    /// <summary>The win counts from then on.</summary>
    protected void TellEnd(int score = 0)
    {
        Tracking.TrackLevelCompleted(Level, Number, score, Mode, wins.GetWinCount() + 1, Details);
        wins.Win();
    }

    protected void TellExit() => Tracking.TrackLevelExit(Level, Mode, Details);
}
