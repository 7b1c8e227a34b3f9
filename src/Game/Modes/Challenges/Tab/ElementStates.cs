namespace Code.Challenges;

/// <summary>How the levels of a row of challenges stand.</summary>
static class ElementStates
{
    /// <summary>The state of each level of a row: one that is not won opens as soon as the one before it is.</summary>
    public static IEnumerable<(ChallengeLevelDescriptor Level, ElementState State)> Of(
        IEnumerable<ChallengeLevelDescriptor> levels,
        IChallengeProgress progress
    )
    {
        var previous = ElementState.Complete;
        foreach (var level in levels)
        {
            previous =
                progress.GetLevel(level.ID).Complete ? ElementState.Complete
                : previous == ElementState.Complete ? ElementState.Default
                : ElementState.Lock;
            yield return (level, previous);
        }
    }

    /// <summary>The place of the first level that is not won, or the end of the row.</summary>
    public static int FirstOpen(IEnumerable<ChallengeLevelDescriptor> levels, IChallengeProgress progress) =>
        levels.TakeWhile(level => progress.GetLevel(level.ID).Complete).Count();
}
