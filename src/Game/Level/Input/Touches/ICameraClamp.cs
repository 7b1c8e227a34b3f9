namespace Code.Logic;

/// <summary>Where the camera may be with a given zoom.</summary>
public interface ICameraClamp
{
    float ClampPositionY(Vector3 position, float zoom);

    float ClampPositionX(Vector3 position, float zoom);
}
