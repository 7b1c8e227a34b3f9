namespace Code.Airplane;

/// <summary>
/// Lets players hurry through what they can only watch, from the coins of a win to the next place: with the first press
/// everything runs faster, until they can play again.
/// </summary>
public sealed class Haste : IDisposable
{
    const float Fast = 10;

    public void Begin()
    {
        App.Current.Input.BeforeUpdate -= Listen;
        App.Current.Input.BeforeUpdate += Listen;
    }

    public void End()
    {
        App.Current.Input.BeforeUpdate -= Listen;
        if (Time.Scale == Fast)
            Time.Scale = 1;
    }

    public void Dispose() => End();

    /// <summary>While puppets play, the game stands still, and no press may set it going.</summary>
    void Listen()
    {
        if (Time.Scale == 1 && App.Current.RawInput.Events.Any(IsPress))
            Time.Scale = Fast;
    }

    static bool IsPress(RawEvent happened) =>
        happened.Kind is RawKind.MousePressed or RawKind.FingerPressed or RawKind.KeyPressed;
}
