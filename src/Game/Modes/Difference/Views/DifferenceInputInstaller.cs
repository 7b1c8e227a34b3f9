namespace Code.Difference;

/// <summary>Binds how the views take taps and move the camera: through gestures, or the older way.</summary>
sealed class DifferenceInputInstaller(DifferenceGameView gameView) : InstallerBase
{
    public override void InstallBindings()
    {
        if (InputVersion.IsOld)
        {
            Container.BindInterfaces<DifferenceInput>().AsSingle().WithArguments(gameView.Views);
            return;
        }
        Container.BindInterfaces<OverViewValidator>().AsSingle().WithArguments(gameView.Views);
        Container
            .FromInstantSubContainer()
            .WithInstaller<CoreInputActionsInstaller>()
            .WithKernel()
            .Bind(typeof(IPressInputAction), typeof(IClickInputAction), typeof(IMoveInputAction), typeof(IZoomInputAction));
        Container.BindInterfaces<DifferenceInputV2>().AsSingle().WithArguments(gameView.Views);
        Container.BindInterfaces<CameraInput>().AsSingle().WithArguments(true);
    }
}
