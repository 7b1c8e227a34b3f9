using Code.Challenges;

namespace Code.Menu;

/// <summary>What the home screen remembers while the player is in a level. A new run begins afresh.</summary>
public sealed class MetaConfig
{
    const string FirstTab = "home";

    readonly Calendar _calendar = new();
    bool _complete,
        _completeFirstLevelOnStart;
    int _completeLevel,
        _loadCount = -1;
    string? _tab;
    ChallengeGroupDescriptor? _challengeGroup;

    /// <summary>Whether the main journey was beyond its first level when the game started.</summary>
    public bool IsCompleteFirstLevelOnStart() => _completeFirstLevelOnStart;

    public void SetIsCompleteFirstLevelOnStart(bool value) => _completeFirstLevelOnStart = value;

    /// <summary>Whether a main level was just won and its animation has yet to be shown.</summary>
    public bool IsCompleteAnimation() => _complete;

    /// <summary>The animation has been shown.</summary>
    public void MarkWinAnimation() => _complete = false;

    /// <summary>The iteration of the main level won last.</summary>
    public int GetCompleteLevel() => _completeLevel;

    /// <summary>Asks for the animation of a main level that was just won.</summary>
    public void SetCompleteAnimation(int iteration) => (_completeLevel, _complete) = (iteration, true);

    /// <summary>The tab that was open last.</summary>
    public string GetTab() => _tab ?? FirstTab;

    public void SetTab(string? tab) => _tab = tab;

    public Calendar GetCalendar() => _calendar;

    /// <summary>The group whose levels were shown last, if they were.</summary>
    public ChallengeGroupDescriptor? GetChallengeGroup() => _challengeGroup;

    public void SetChallengeGroup(ChallengeGroupDescriptor? group) => _challengeGroup = group;

    /// <summary>How many home screens there were before the current one.</summary>
    public int GetLoadCount() => _loadCount;

    public void IncreaseLoadCount() => _loadCount++;

    /// <summary>What is chosen in the calendar of daily levels.</summary>
    public sealed class Calendar
    {
        public int CurrentYear = Time.Today.Year,
            CurrentMonth = Time.Today.Month;

        /// <summary>The first of all days stands for none.</summary>
        public DateOnly Select;

        /// <summary>The day whose level was started from the calendar, if any.</summary>
        public DateOnly Save;
    }
}
