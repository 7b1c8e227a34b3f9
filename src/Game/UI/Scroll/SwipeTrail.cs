namespace Code.UI.Scroll;

/// <summary>Remembers where a pointer was of late, to tell how fast it was when it let go.</summary>
/// <param name="duration">Seconds after which it forgets.</param>
sealed class SwipeTrail(float duration)
{
    readonly Queue<(double Time, Vector2 Point)> _samples = [];

    public void Add(Vector2 point) => _samples.Enqueue((App.Current.Clock.Now, point));

    /// <summary>To be called whenever the pointer moves.</summary>
    public void Forget()
    {
        if (_samples.TryPeek(out var oldest) && oldest.Time + duration < App.Current.Clock.Now)
            _samples.Dequeue();
    }

    /// <summary>Gives the oldest place that it knows, and how many seconds ago that was, and begins anew.</summary>
    public bool End(out Vector2 point, out float seconds)
    {
        bool isThere = _samples.TryPeek(out var oldest);
        (point, seconds) = (oldest.Point, (float)(App.Current.Clock.Now - oldest.Time));
        _samples.Clear();
        return isThere;
    }
}
