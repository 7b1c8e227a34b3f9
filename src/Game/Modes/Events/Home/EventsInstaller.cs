using Code.Menu;

namespace Code.Airplane;

/// <summary>Brings the events into a layout of the home screen. Who plays for the first time has enough to look at.</summary>
/// <param name="root">Where their buttons hang.</param>
/// <param name="isCard">Whether the layout shows them as rows.</param>
sealed class EventsInstaller(Transform root, bool isCard = false) : InstallerBase
{
    [Inject]
    readonly MetaConfig _meta = null!;

    public override void InstallBindings()
    {
        if (_meta.IsCompleteFirstLevelOnStart())
            Container.BindInterfaces<EventController>().AsSingle().WithArguments(root, isCard);
    }
}
