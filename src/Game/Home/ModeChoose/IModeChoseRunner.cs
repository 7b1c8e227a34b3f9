namespace Code.UI.ModeChoose;

/// <summary>One way to play a place again.</summary>
public interface IModeChoseRunner
{
    /// <param name="cancel">Called when the player does not want to wait for the download.</param>
    void Play(Action cancel);

    bool IsComplete();

    /// <summary>Whether this place can be played like this.</summary>
    bool IsEnabled();

    /// <summary>How many things were found, and how many there are.</summary>
    (int Found, int All) GetProgress();
}
