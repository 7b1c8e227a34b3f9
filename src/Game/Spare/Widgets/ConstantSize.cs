namespace Code.UI.Element;

/// <summary>Keeps a thing in the scene as large on the screen as it is at first, however near the camera comes.</summary>
public sealed class ConstantSize : Component
{
    /// <summary>The camera's size for which things are made.</summary>
    const float DefaultSize = 5;

    const float Tolerance = .01f;

    Camera? _camera;
    Vector3 _startScale;
    float _lastSize = DefaultSize;

    protected override void OnFirstFrame() => _startScale = Transform.LocalScale;

    protected override void OnLateUpdate()
    {
        if (!_camera.Exists())
            _camera = FindCamera();
        if (_camera is not { OrthographicSize: var size } || MathF.Abs(size - _lastSize) <= Tolerance)
            return;
        Transform.LocalScale = _startScale * (size / DefaultSize);
        _lastSize = size;
    }

    /// <summary>The one that looks at the scene, not at its interface.</summary>
    Camera? FindCamera() =>
        Object
            .Scene.Roots.Where(static root => root.Layer != Layers.UI)
            .Select(static root => root.Get<Camera>())
            .FirstOrDefault(static camera => camera != null);
}
