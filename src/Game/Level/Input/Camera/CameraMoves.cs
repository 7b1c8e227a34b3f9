namespace Code.Logic;

public static class CameraMoves
{
    const float StepBackTime = .6f;

    /// <summary>
    /// Shows as much as before somebody was led to a thing. Nobody should search on with their nose on the picture.
    /// </summary>
    public static void StepBack(this ICameraMover mover, Camera camera, float size) =>
        mover.Grow(size - camera.OrthographicSize, StepBackTime);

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
