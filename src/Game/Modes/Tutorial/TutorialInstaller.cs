using Code.Tutorial;

namespace Code.Installer;

/// <summary>
/// Binds the level in which the game is learned: things lie where its author put them, and there are all hints and no breaks.
/// </summary>
public sealed class TutorialInstaller : SearchInstaller
{
    [Inject]
    readonly TutorialProgress _progress = null!;

    protected override bool HasAllHints => true;

    protected override bool IsAsMade => true;

    protected override IProgress OwnProgress => _progress;

    protected override void BindLevelSave() =>
        Container.BindInterfaces<TutorialSaveLevelData>().AsSingle().WithArguments(Progress);

    protected override void BindReport() => Container.BindInterfaces<CoreAnalytic>().AsSingle().WithArguments(Progress);

    protected override void BindAds()
    {
        Container.BindInterfaces<AdsDisable>().AsSingle();
        Container.BindInterfaces<TutorialStateTracker>().AsSingle();
    }

    protected override void BindMore()
    {
        Container.Bind<TutorialGameUI>().AsSingle().Eager();
        Container.Install(new CoreTutorialData());
        Container.Install<CoreTutorialInstaller>();
    }
}
