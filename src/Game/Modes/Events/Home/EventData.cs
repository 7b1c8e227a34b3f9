namespace Code.Airplane;

/// <summary>An event, and when it is on: from the first instant of its first day up to that of its last one.</summary>
public sealed class EventData
{
    /// <summary>When events came first.</summary>
    const int FirstYear = 2026;

    public int StartYear,
        StartMonth,
        StartDay,
        EndYear,
        EndMonth,
        EndDay;

    /// <summary>Its button beside the place that is played next.</summary>
    public ContentReference Button = null!;

    /// <summary>Its row above a list of places.</summary>
    public ContentReference CardButton = null!;

    public Event Event;

    public DateTime Start => new(StartYear, StartMonth, StartDay);

    public DateTime End => new(EndYear, EndMonth, EndDay);

    /// <summary>How often it has come by now. As on the journey, each pass begins with nothing won.</summary>
    public int Loop => Math.Max(1, StartYear - FirstYear + 1);

    /// <summary>Whether the level of this record was won this time.</summary>
    public bool IsWon(ProgressData record) => record.Loop >= Loop;
}
