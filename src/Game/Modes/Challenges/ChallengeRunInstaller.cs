namespace Code.Challenges;

/// <summary>What there is of the challenges as long as the game runs.</summary>
sealed class ChallengeRunInstaller : InstallerBase
{
    public override void InstallBindings()
    {
        Container.Bind<ChallengeConfig>().AsSingle();
        Container.BindInterfaces<ChallengeProgress>().AsSingle();
    }
}
