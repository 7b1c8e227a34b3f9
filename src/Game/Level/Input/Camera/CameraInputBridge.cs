namespace Code.Core.Input;

/// <summary>Lets hints and tutorials move the camera, and keep the player from moving it meanwhile.</summary>
public sealed class CameraInputBridge(ICameraInput input, ICameraController controller) : ICameraMover
{
    /// <summary>Counts: what was frozen twice must be released twice.</summary>
    public bool Update
    {
        get => !input.Lock.IsLocked;
        set
        {
            if (value)
                input.Lock.Unlock();
            else
                input.Lock.Lock();
        }
    }

    public void Move(Vector3 direction) => controller.MoveWorldDelta(direction);

    public void IncrementZoom(float increment) => controller.ZoomDelta(increment);

    public void UpdateBounds() => controller.UpdateBounds();

    public void SetStartSize() => controller.SetStartSize();
}
