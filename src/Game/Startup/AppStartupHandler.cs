namespace Code.Bootstrap;

/// <summary>Keeps the display awake: looking for things needs no hands for a while.</summary>
public sealed class AppStartupHandler : IInitializable
{
    public void Initialize() => App.Current.Computer.StaysAwake = true;
}
