namespace Code.Difference;

/// <summary>Switches the answer to misses on and off.</summary>
public interface IDifferenceErrorHandler
{
    void ActivateError();

    void DeactivateError();
}

/// <summary>Lets the player feel a miss, and marks it in both pictures.</summary>
public sealed class DifferenceErrorHandler(
    IVibro vibro,
    IDifferenceClickObserver clicks,
    DifferenceErrorHandler.Settings settings,
    Camera camera
) : IDifferenceErrorHandler, IInitializable, IDisposable
{
    public void Initialize() => ActivateError();

    public void Dispose() => DeactivateError();

    public void ActivateError() => clicks.OnHandleErrorClicked += Answer;

    public void DeactivateError() => clicks.OnHandleErrorClicked -= Answer;

    void Answer(Vector3 position)
    {
        vibro.Play(settings.MissClickPreset);
        var mark = settings.Error.Create(position with { Z = 0 }, Quaternion.Identity);
        // It is measured in units of the screen, and what the camera sees in pixels.
        mark.Transform.LocalScale = new(2 * camera.OrthographicSize / camera.ScreenHeight * App.Current.Screen.PixelsPerUnit);
    }

    public sealed class Settings
    {
        public Template Error = MissMark.Cross;

        public HapticType MissClickPreset = HapticType.Warning;
    }
}
