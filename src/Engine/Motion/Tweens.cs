namespace Roamly.Engine;

/// <summary>All running tweens, in the order in which they were made.</summary>
public sealed class Tweens
{
    readonly List<Tween> _running = [];
    readonly List<TaskCompletionSource> _ended = [];

    public int Count => _running.Count;

    /// <summary>Stops all of them where they are.</summary>
    public void KillAll()
    {
        foreach (var tween in _running.ToArray())
            tween.Kill();
    }

    internal Tween[] Of(object owner) => _running.Where(tween => !tween.IsPart && owner.Equals(tween.Owner)).ToArray();

    internal void Add(Tween tween) => _running.Add(tween);

    /// <summary>Lets the waiting go on when everything has moved, never in the middle of the call that ended the tween.</summary>
    internal void Release(TaskCompletionSource end) => _ended.Add(end);

    internal void Update(float seconds)
    {
        for (int i = 0, count = _running.Count; i < count; i++)
            if (!_running[i].IsPart)
                Advance(_running[i], seconds);
        _running.RemoveAll(static tween => tween.IsPart || !tween.IsRunning);
        for (int i = 0; i < _ended.Count; i++)
            _ended[i].SetResult();
        _ended.Clear();
    }

    static void Advance(Tween tween, float seconds)
    {
        try
        {
            tween.Advance(seconds);
        }
        catch (Exception error)
        {
            tween.Kill();
            Log.Unhandled(error);
        }
    }
}
