using System.Collections;

namespace Code.Difference;

/// <summary>Lets both pictures draw back, frame by frame, until all is seen.</summary>
public interface ICameraAnimator
{
    /// <param name="delta">The share by which the view grows in a second.</param>
    void FullZoomOut(float delta);

    void Stop();
}

/// <inheritdoc cref="ICameraAnimator"/>
public sealed class DifferenceCameraAnimator(ICoroutineRunner runner, IDifferenceCameraControllerEditor mover, Camera camera)
    : ICameraAnimator,
        IDisposable
{
    const float Noticeable = .01f;

    public void FullZoomOut(float delta) => runner.StartCoroutine(ZoomOut(delta), this);

    public void Stop() => runner.StopAllCoroutinesForTarget(this);

    public void Dispose() => Stop();

    IEnumerator ZoomOut(float delta)
    {
        while (MathF.Abs(camera.OrthographicSize - mover.MaxZoomSize) > Noticeable)
        {
            mover.OnZoomed(Vector2.Zero, 1 + delta * Time.Delta);
            yield return null;
        }
    }
}
