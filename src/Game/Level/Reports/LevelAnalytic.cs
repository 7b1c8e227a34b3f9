namespace Code.Analytic;

/// <summary>How a visit to a level went, as the publisher gets it.</summary>
public sealed record LevelAnalytic
{
    /// <summary>Seconds of play.</summary>
    public double time_total;

    /// <summary>Things found.</summary>
    public int items_total;

    /// <summary>Hints, and those among them that were not free.</summary>
    public int hints_used,
        hints_additional_used;
}
