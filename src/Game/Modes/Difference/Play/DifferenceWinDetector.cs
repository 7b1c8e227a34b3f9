namespace Code.Difference;

/// <summary>Says when nothing is left to find.</summary>
public interface IDifferenceWinObserver
{
    event Action? OnWin;

    /// <summary>When everybody has heard of the win and it is saved.</summary>
    event Action? OnLateWin;
}

/// <inheritdoc cref="IDifferenceWinObserver"/>
/// <remarks>From then on no miss counts any more: another finger may still be on its way.</remarks>
public sealed class DifferenceWinDetector(IDifferenceItems items, IDifferenceClickHandler clicks)
    : IDifferenceWinObserver,
        ILateInitializable,
        IDisposable
{
    public event Action? OnWin,
        OnLateWin;

    public void LateInitialize()
    {
        Check(null);
        items.OnItemFound += Check;
    }

    public void Dispose() => items.OnItemFound -= Check;

    void Check(DifferenceItem? found)
    {
        if (items.ActiveCount > 0)
            return;
        clicks.DeactivateErrorHandling();
        OnWin?.Invoke();
        OnLateWin?.Invoke();
    }
}
