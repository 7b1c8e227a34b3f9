namespace Code.Logic;

/// <summary>Moves the camera of a level in place of the player.</summary>
public interface ICameraMover
{
    /// <summary>Whether the player may pan and zoom.</summary>
    bool Update { get; set; }

    void Move(Vector3 direction);

    /// <summary>Makes half the height of what is seen smaller by so much.</summary>
    void IncrementZoom(float increment);

    /// <summary>Brings the camera back into the play area.</summary>
    void UpdateBounds();

    void SetStartSize();
}
