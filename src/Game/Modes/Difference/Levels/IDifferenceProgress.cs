namespace Code.Difference;

/// <summary>How many levels with differences were won. That is also the place of the next one, from pass to pass.</summary>
public interface IDifferenceProgress
{
    void SaveProgress();

    int GetIter();

    /// <summary>Counts a win, and gives the count before it.</summary>
    int IncreaseIter();
}
