using Code.Airplane;

namespace Code.Modes.Events;

/// <summary>An event that comes every year.</summary>
/// <param name="From">Month and day.</param>
/// <param name="Until">The first day on which it is over.</param>
/// <param name="Button">Its round button.</param>
/// <param name="Row">Its row above a list.</param>
sealed record Season(Event Kind, (int Month, int Day) From, (int Month, int Day) Until, Template Button, Template Row)
{
    /// <summary>The time that is on now, or the next one.</summary>
    public EventData At(DateTime now)
    {
        int end = now < new DateTime(now.Year, Until.Month, Until.Day) ? now.Year : now.Year + 1;
        return new()
        {
            Event = Kind,
            Button = new(Button.Key),
            CardButton = new(Row.Key),
            // Advent begins in the old year and ends in the new one.
            StartYear = From.CompareTo(Until) < 0 ? end : end - 1,
            StartMonth = From.Month,
            StartDay = From.Day,
            EndYear = end,
            EndMonth = Until.Month,
            EndDay = Until.Day,
        };
    }
}
