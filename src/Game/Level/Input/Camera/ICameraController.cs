namespace Code.Logic;

/// <summary>Moves the camera within its limits.</summary>
public interface ICameraController
{
    void MoveWorldDelta(Vector3 delta);

    /// <summary>The same in units of the screen.</summary>
    void MoveScreenDelta(Vector2 delta);

    /// <summary>Makes half the height of what is seen smaller by so much.</summary>
    void ZoomDelta(float delta);

    /// <summary>The same, keeping what lies at this point of the screen where it is.</summary>
    void ZoomDelta(float delta, Vector2 screenPosition);

    /// <summary>Brings the camera back into the play area.</summary>
    void UpdateBounds();

    void SetStartSize();
}
