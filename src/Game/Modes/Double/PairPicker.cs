using Code.Core;
using Code.Daily;
using Code.Logic;

namespace Code.Modes.Double;

/// <summary>Remembers the first thing of a pair, and collects both when its twin is tapped.</summary>
sealed class PairPicker(PairTaps taps, ILevel level, ISaveProgress progress, IPairCounter counter) : IPickObserver, IInitializable, IDisposable
{
    /// <summary>Raised for both things of a pair, once both are saved.</summary>
    public event Action<IPickableItem>? Pick;

    event Action<Vector3>? IPickObserver.Miss
    {
        add => taps.Miss += value;
        remove => taps.Miss -= value;
    }

    public IPickableItem? Chosen { get; private set; }

    public void Initialize() => taps.PrePick += Choose;

    public void Dispose() => taps.PrePick -= Choose;

    void Choose(IPickableItem item)
    {
        if (Chosen is not { } first || first.Type != item.Type)
        {
            Chosen?.Shine.Stop();
            Chosen = item;
            item.Shine.Play();
            return;
        }
        if (first == item)
            return;
        Chosen = null;
        Take(first);
        Take(item);
        Pick?.Invoke(first);
        Pick?.Invoke(item);
    }

    void Take(IPickableItem item)
    {
        taps.Forget(item);
        level.Take(item);
        progress.SaveItem(item);
        counter.Take(item);
    }
}
