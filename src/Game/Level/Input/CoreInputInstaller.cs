namespace Code.Core.Input;

/// <summary>
/// Binds how a level takes taps and moves its camera: through gestures, or the older way. A mode that takes taps differently
/// replaces who tells of finds.
/// </summary>
public class CoreInputInstaller : InstallerBase
{
    public sealed override void InstallBindings()
    {
        Container.BindInterfaces<MapBorder>().AsSingle();
        Container.Bind<TapJudge>().AsSingle();
        if (InputVersion.IsOld)
            BindTouches();
        else
            BindGestures();
    }

    /// <summary>What tells of finds.</summary>
    protected virtual void BindPicks() => Container.BindInterfaces<InputObserversBridge>().AsSingle();

    /// <summary>The same for the older kind of input.</summary>
    protected virtual void BindTouchPicks() =>
        Container.BindInterfaces<PickObserver>().AsSingle().WithArguments(InputVersion.IsExact);

    void BindTouches()
    {
        BindTouchPicks();
        Container.BindInterfaces<CoreObserver>().AsSingle().WithArguments(InputVersion.IsExact);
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
        Container.BindInterfaces<ClickDispatcher>().AsSingle().WithArguments(InputVersion.IsExact);
        BindPicks();
        Container.BindInterfaces<CameraController>().AsSingle();
        Container.BindInterfaces<CameraInput>().AsSingle().WithArguments(InputVersion.IsZoomPositioned);
        Container.BindInterfaces<CameraInputBridge>().AsSingle();
    }
}
