namespace Code.Services.ApplicationFocusService;

public interface IApplicationFocusObserver
{
    /// <summary>Raised with true when the game gains the player's attention, with false when it loses it.</summary>
    event Action<bool> ChangeApplicationFocus;
}
