namespace Code.Utility;

/// <summary>Shows developers how far the camera has zoomed.</summary>
public sealed class ZoomCounter : Component
{
    public Label Counter = null!;

    Camera _camera = null!;

    protected override void OnFirstFrame() => _camera = App.Current.Renderer.MainCamera!;

    protected override void OnUpdate() => Counter.Text = $"{_camera.OrthographicSize:0.00}";
}
