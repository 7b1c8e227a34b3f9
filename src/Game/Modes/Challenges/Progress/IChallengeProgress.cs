namespace Code.Challenges;

/// <summary>Which challenges the player has won.</summary>
public interface IChallengeProgress
{
    void SaveProgress();

    /// <summary>The record of a level, made if there is none. It may be changed, and is saved with the next win.</summary>
    ChallengeProgressData GetLevel(string id);

    /// <summary>How many levels were won, those included that are not offered any more.</summary>
    int GetCompleteCount();

    /// <summary>Does not save yet.</summary>
    void MarkComplete(string id);

    /// <summary>The groups of which every level is won, by their IDs.</summary>
    IReadOnlyList<string> GetCompleteGroups();
}
