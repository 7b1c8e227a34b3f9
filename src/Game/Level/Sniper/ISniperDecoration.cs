namespace Code.Core.SniperMode;

/// <summary>The spyglass before the picture.</summary>
public interface ISniperDecoration
{
    /// <summary>Where it rests, seen from the camera.</summary>
    Vector3 GetDefaultOffset();

    SceneObject GetDecor();
}
