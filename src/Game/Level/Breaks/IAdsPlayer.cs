namespace Code.Services.Advertising;

/// <summary>Makes the breaks of a level. When they are due, others decide.</summary>
public interface IAdsPlayer
{
    void StartLevel();

    /// <summary>A break between two finds. A window may announce it.</summary>
    /// <param name="callback">Called once, when the player can search on.</param>
    void MiddleGameAds(string placement, Action? callback = null);

    void CompleteLevel();

    void CloseWinScreenLevel();
}
