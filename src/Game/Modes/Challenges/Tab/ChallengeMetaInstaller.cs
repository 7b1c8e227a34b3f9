namespace Code.Challenges;

/// <summary>Binds what leads through the tab.</summary>
sealed class ChallengeMetaInstaller(Transform pages) : InstallerBase
{
    public override void InstallBindings() =>
        Container.BindInterfaces<ChallengesMetaController>().AsSingle().WithArguments(pages);
}
