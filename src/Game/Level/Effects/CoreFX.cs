namespace Code.Core;

/// <summary>Lets the player feel each tap, and shows where one has missed.</summary>
/// <param name="missStyle">One of <see cref="Path.RemoteConfig.MissTouch"/>; anything else is a cross.</param>
public sealed class CoreFX(ICoreObserver coreObserver, IVibro vibro, CoreFX.Settings settings, Camera camera, string missStyle)
    : ICoreFX,
        ILifecycle
{
    readonly Template _missTouchTemplate =
        missStyle == Path.RemoteConfig.MissTouch.CloudV1 ? settings.MissTouchCloudTemplate : settings.MissTouchCrossTemplate;

    public void Play()
    {
        coreObserver.RightClick += RightClick;
        EnableMissClick();
    }

    public void Stop()
    {
        coreObserver.RightClick -= RightClick;
        DisableMissClick();
    }

    public void EnableMissClick() => coreObserver.MissClick += MissTouch;

    public void DisableMissClick() => coreObserver.MissClick -= MissTouch;

    void RightClick() => vibro.Play(settings.PickObjectPreset);

    void MissTouch(Vector3 position)
    {
        vibro.Play(settings.MissClickPreset);
        TouchFX(position);
    }

    /// <summary>The effect is measured in units of the screen, so that it looks the same at every zoom.</summary>
    void TouchFX(Vector3 position)
    {
        var effect = _missTouchTemplate.Create(camera.ScreenToWorld(position) with { Z = 0 }, Quaternion.Identity);
        effect.Transform.LocalScale = new(2 * camera.OrthographicSize / camera.ScreenHeight);
    }

    public sealed class Settings
    {
        public HapticType PickObjectPreset = HapticType.Soft,
            MissClickPreset = HapticType.Warning;

        public Template MissTouchCrossTemplate = MissMark.Cross,
            MissTouchCloudTemplate = MissMark.Cloud;
    }
}
