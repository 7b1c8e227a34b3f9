namespace Code.Core;

/// <summary>Says when the home screen is ready for the windows that greet the player.</summary>
public interface IMenuOpenObserver
{
    event Action Open;
}
