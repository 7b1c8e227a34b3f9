namespace Code.Core.Generation;

/// <summary>Starts levels that are made for one match.</summary>
public interface IGenerateLevelLoader
{
    /// <summary>Returns at once. While one match is on its way, no other is started.</summary>
    /// <param name="opponent">Nobody for a rival drawn by chance.</param>
    /// <param name="skipSearch">Whether the rival is found at once.</param>
    /// <param name="withAI">Whether the computer plays and says so.</param>
    /// <param name="onBeforeLoad">Called when nothing but the search comes before the match.</param>
    void StartLevel(ProfileData? opponent, bool skipSearch, bool withAI, Action? onBeforeLoad);
}
