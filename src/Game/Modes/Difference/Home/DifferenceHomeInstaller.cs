namespace Code.Difference;

/// <summary>The way into levels with differences.</summary>
sealed class DifferenceHomeInstaller : InstallerBase
{
    public override void InstallBindings() => Container.BindInterfaces<DifferenceLevelLoader>().AsSingle();
}
