namespace Code.Core.SniperMode;

/// <summary>Adds the spyglass and the stick that steers it to a running level.</summary>
public sealed class SniperModeInstaller : InstallerBase
{
    public IWindowReference JoystickProvider = new AddressablesWindowReference(new(SpyglassView.Stick.Key));

    [Inject]
    readonly IWindowFactory? _windowFactory = null;

    public override void InstallBindings()
    {
        var joystick = _windowFactory!.CreateWindow<Joystick>(JoystickProvider, includeSafeArea: false);
        joystick.Transform.MoveToBack();
        Container.BindInstance(joystick);
        Container.BindInterfaces<JoystickWorldMover>().AsSingle();
        Container.BindInterfaces<SniperDecoration>().AsSingle();
        Container.BindInterfaces<ItemAutoCollect>().AsSingle();
    }
}
