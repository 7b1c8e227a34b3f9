namespace Code.Difference;

public interface IHealthEditor
{
    /// <summary>Gives lives. Less than one changes nothing.</summary>
    void AddHeal(int count);
}

/// <summary>Each miss costs a life. Without lives the player may watch a clip for another one, or leave.</summary>
public sealed class DifferenceHealth(IDifferenceClickObserver clicks, IWindowFactory windows, DifferenceHealthView view)
    : IHealthEditor,
        IInitializable,
        ILateInitializable,
        IDisposable
{
    public const int Lives = 3;

    int _health;

    public void Initialize() => clicks.OnHandleErrorClicked += Miss;

    public void LateInitialize() => AddHeal(Lives);

    public void Dispose() => clicks.OnHandleErrorClicked -= Miss;

    public void AddHeal(int count)
    {
        _health += Math.Max(0, count);
        view.SetHealth(_health);
    }

    void Miss(Vector3 position)
    {
        // Two fingers can miss at once: the window for the first of them is open already.
        if (_health <= 0)
            return;
        view.SetHealth(--_health);
        if (_health == 0)
            windows.CreateWindow(Window.DifferenceNoLife, includeSafeArea: false);
    }
}
