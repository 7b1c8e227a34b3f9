/*
 * Use puts a mark on each hidden item and starts a timer; a pick removes one mark, and End removes
 * the rest when the time is up, on Dispose or before another use. The token source also tells
 * whether a use is running: it is set from Use until End.
 */
namespace Code.Logic;

/// <summary>Marks everything that is still hidden for a while. What is found loses its mark at once.</summary>
public sealed class ImpulseHint(ILevel level, IPickObserver picks, ImpulseHint.Settings settings) : IHint, IDisposable
{
    readonly Dictionary<IPickableItem, SceneObject> _impulses = [];
    CancellationTokenSource? _use;

    public bool IsActive => false;

    public void Use()
    {
        // A second use starts afresh: the earlier timer is cancelled, so it can't take away the
        // new marks too soon, and Unmark isn't subscribed twice.
        End();
        _use = new();
        picks.Pick += Unmark;
        foreach (var item in level.GetHiddenItems())
        {
            var mark = settings.Template.Create(item.Transform);
            // It has its own size, however large the thing is.
            mark.Transform.LocalScale /= item.Transform.LocalScale.X;
            _impulses[item] = mark;
        }
        EndLaterAsync(_use.Token).Forget();
    }

    public void Dispose() => End();

    async Task EndLaterAsync(CancellationToken ct)
    {
        // Seconds become milliseconds, so the default of 4 waits 4000.
        await Step.Delay((int)(settings.Duration * 1000), ct);
        End();
    }

    void Unmark(IPickableItem item)
    {
        // Taken out of the dictionary as well, so that End doesn't meet this mark again.
        if (_impulses.Remove(item, out var mark))
            mark.Destroy();
    }

    void End()
    {
        // Without a running use there is nothing to undo, so Dispose may follow a timer that has
        // already ended.
        if (_use == null)
            return;
        _use.Cancel();
        _use = null;
        picks.Pick -= Unmark;
        foreach (var mark in _impulses.Values)
            if (mark.Exists())
                mark.Destroy();
        _impulses.Clear();
    }

    public sealed record Settings
    {
        public Template Template { get; init; } = ImpulseHintFacade.Template;

        /// <summary>In seconds.</summary>
        public float Duration { get; init; } = 4;
    }
}
