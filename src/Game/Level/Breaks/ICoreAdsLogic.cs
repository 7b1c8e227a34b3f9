namespace Code.Services.Advertising;

/// <summary>Lets other parts of a level ask for a break in its middle.</summary>
public interface ICoreAdsLogic
{
    /// <param name="onComplete">Called when it is over, or at once if it is not the time for one.</param>
    void ShowMiddleGameAds(string placement, Action? onComplete);
}

/// <summary>Who is spared breaks.</summary>
public interface ICoreAdsIgnore
{
    bool IsCompleteTutorial();

    /// <summary>Whether the player has won as many levels as it takes.</summary>
    bool IsCompleteEnoughLevel();
}
