namespace Code.Core.Input;

/// <summary>Switches the gestures on for as long as their level lives.</summary>
public sealed class CoreInputSetuper(InputActions actions) : IInitializable, IDisposable
{
    public void Initialize() => actions.Gameplay.Enable();

    public void Dispose() => actions.Gameplay.Disable();
}
