namespace Code.Difference;

/// <summary>Composes the tab with one photo.</summary>
sealed class DifferenceV2Installer(Button play, Label number, IReadOnlyList<PlacePhoto> photos) : InstallerBase
{
    public override void InstallBindings()
    {
        Container.BindInterfaces<DifferenceV2Play>().AsSingle().WithArguments(play, photos);
        Container.BindInterfaces<LevelNumber>().AsSingle().WithArguments(number);
    }
}
