namespace Code.Logic;

/// <summary>
/// Goes to and fro for ever. It rests while the camera shows nothing of its way, since whatever moves has the whole screen drawn.
/// </summary>
public sealed class Positioner : Component
{
    public Vector3 EndPosition = Vector3.One;
    public float Duration = 1;
    public Ease Ease = Ease.Linear;

    Tween? _move;
    Bounds _way;

    protected override void OnFirstFrame()
    {
        _way = Around(Transform.Position);
        _way.Enclose(Around(Transform.Parent?.PointToWorld(EndPosition) ?? EndPosition));
        _move = Transform.MoveLocalTo(EndPosition, Duration).With(Ease).Repeat(Loop.YoYo);
    }

    protected override void OnUpdate() =>
        _move?.IsPaused = App.Current.Renderer.MainCamera is { } camera && !camera.View.Touches(_way.Flat);

    Bounds Around(Vector3 place) => new(place, Object.Get<SpriteRenderer>()?.Bounds.Extents ?? Vector3.Zero);
}
