namespace Code.UI.Element;

/// <summary>Grows or shrinks to another size and back, for ever.</summary>
public sealed class Scaler : Component
{
    Vector3 _start;

    public Vector3 EndScale = new(1);

    /// <summary>Seconds for one way.</summary>
    public float Duration = 1;

    protected override void OnFirstFrame() => _start = Transform.LocalScale;

    protected override void OnUpdate()
    {
        if (Idle.IsTurn)
            Transform.LocalScale = Vector3.Lerp(_start, EndScale, Idle.Way(Duration));
    }
}
