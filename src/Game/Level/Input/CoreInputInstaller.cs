using Code.Data;
using Code.Input;
using Code.Logic;
using Code.Utility;
using Mirvane.Foundation;

namespace Code.Core.Input;

/// <summary>
/// Binds how a level takes taps and moves its camera: through gestures, or the older way, which looks at the touches once a
/// frame.
/// </summary>
public class CoreInputInstaller : InstallerBase
{
    public override void InstallBindings()
    {
        AppHost.RemoteConfig.TryGetValue(Path.RemoteConfig.Keys.InputVersion, out string? version);
        // Whatever else the text may say: a level without input would be no level.
        if (version?.StartsWith("v1", StringComparison.Ordinal) ?? false)
            BindTouches();
        else
            BindGestures();
    }

    /// <summary>What tells of finds, for either kind of input.</summary>
    protected virtual void BindTouchPicks() => Container.BindInterfaces<PickObserver>().AsSingle();

    protected virtual void BindPicks() => Container.BindInterfaces<InputObserversBridge>().AsSingle();

    void BindTouches()
    {
        BindTouchPicks();
        Container.BindInterfaces<CoreObserver>().AsSingle();
        Container.BindInterfaces<CameraMover>().AsSingle();
    }

    void BindGestures()
    {
        Container.BindInterfaces<NotOverUIValidator>().AsSingle();
        Container
            .FromInstantSubContainer()
            .WithInstaller<CoreInputActionsInstaller>()
            .WithKernel()
            .Bind(typeof(IPressInputAction), typeof(IClickInputAction), typeof(IMoveInputAction), typeof(IZoomInputAction));
        Container.BindInterfaces<ClickDispatcher>().AsSingle();
        BindPicks();
        Container.BindInterfaces<CameraController>().AsSingle();
        Container.BindInterfaces<CameraInput>().AsSingle();
        Container.BindInterfaces<CameraInputBridge>().AsSingle();
    }
}
