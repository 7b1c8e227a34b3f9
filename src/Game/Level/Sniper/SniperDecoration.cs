namespace Code.Core.SniperMode;

/// <inheritdoc cref="ISniperDecoration"/>
public sealed class SniperDecoration(
    ICameraReader cameraReader,
    ICameraMover cameraMover,
    Camera camera,
    SniperDecoration.Settings settings
) : IInitializable, IDisposable, ISniperDecoration
{
    SceneObject _decor = null!;
    Vector3 _defaultOffset;

    public void Initialize()
    {
        _decor = settings.Focus.Create(camera.Transform);
        _defaultOffset = _decor.Transform.LocalPosition;
        if (cameraReader.IsInitialize())
            Zoom();
        else
            cameraReader.CompleteInitialize += Zoom;
    }

    public void Dispose() => cameraReader.CompleteInitialize -= Zoom;

    public Vector3 GetDefaultOffset() => _defaultOffset;

    public SceneObject GetDecor() => _decor;

    void Zoom()
    {
        Dispose();
        cameraMover.IncrementZoom(cameraReader.GetZoom() - settings.DefaultZoom);
    }

    public sealed class Settings
    {
        public Template Focus = SpyglassView.Focus;

        /// <summary>Half the height of what is seen, in units of the world.</summary>
        public float DefaultZoom = 5;
    }
}
