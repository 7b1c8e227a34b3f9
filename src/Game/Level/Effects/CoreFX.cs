using Code.Data;
using Code.Logic;
using Code.Services.Audio;
using Mirvane.Foundation;

namespace Code.Core;

/// <summary>Lets the player feel each tap, and shows where one has missed.</summary>
public sealed class CoreFX : ICoreFX, ILifecycle
{
    readonly ICoreObserver _coreObserver;
    readonly IVibro _vibro;
    readonly Settings _settings;
    readonly Camera _camera;
    readonly Template _missTouchTemplate;

    public CoreFX(ICoreObserver coreObserver, IVibro vibro, Settings settings, Camera camera)
    {
        _coreObserver = coreObserver;
        _vibro = vibro;
        _settings = settings;
        _camera = camera;
        AppHost.RemoteConfig.TryGetValue(Path.RemoteConfig.Keys.MissTouchType, out string? style);
        _missTouchTemplate =
            style == Path.RemoteConfig.MissTouch.CloudV1 ? settings.MissTouchCloudTemplate : settings.MissTouchCrossTemplate;
    }

    public void Play()
    {
        _coreObserver.RightClick += RightClick;
        EnableMissClick();
    }

    public void Stop()
    {
        _coreObserver.RightClick -= RightClick;
        DisableMissClick();
    }

    public void EnableMissClick() => _coreObserver.MissClick += MissTouch;

    public void DisableMissClick() => _coreObserver.MissClick -= MissTouch;

    void RightClick() => _vibro.Play(_settings.PickObjectPreset);

    void MissTouch(Vector3 position)
    {
        _vibro.Play(_settings.MissClickPreset);
        TouchFX(position);
    }

    /// <summary>The effect is measured in units of the screen, so that it looks the same at every zoom.</summary>
    void TouchFX(Vector3 position)
    {
        var effect = _missTouchTemplate.Create(_camera.ScreenToWorld(position) with { Z = 0 }, Quaternion.Identity);
        effect.Transform.LocalScale = new(2 * _camera.OrthographicSize / _camera.ScreenHeight);
    }

    public sealed class Settings
    {
        public HapticType PickObjectPreset = HapticType.Soft,
            MissClickPreset = HapticType.Warning;

        public Template MissTouchCrossTemplate = MissMark.Cross,
            MissTouchCloudTemplate = MissMark.Cloud;
    }
}
