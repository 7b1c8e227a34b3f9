namespace Code.Logic;

public static class CameraMoves
{
    /// <summary>Lets the view grow softly, or shrink, step by step: the player can zoom as well.</summary>
    public static Tween<float> Grow(this ICameraMover mover, float growth, float seconds)
    {
        float done = 0;
        return Tween
            .Value(
                0,
                growth,
                seconds,
                now =>
                {
                    mover.IncrementZoom(done - now);
                    done = now;
                }
            )
            .With(Ease.Soft);
    }
}
