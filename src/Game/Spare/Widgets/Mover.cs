namespace Code.UI.Element;

/// <summary>Moves to another place and back, for ever.</summary>
public sealed class Mover : Component
{
    Vector3 _start;

    /// <summary>Seen from its parent.</summary>
    public Vector3 EndMove = new(1);

    /// <summary>Seconds for one way.</summary>
    public float Duration = 1;

    protected override void OnFirstFrame() => _start = Transform.LocalPosition;

    protected override void OnUpdate()
    {
        if (Idle.IsTurn)
            Transform.LocalPosition = Vector3.Lerp(_start, EndMove, Idle.Way(Duration));
    }
}
