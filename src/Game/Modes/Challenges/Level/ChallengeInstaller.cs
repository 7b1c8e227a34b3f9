namespace Code.Challenges;

/// <summary>Binds a challenge. Without a time limit there is still a clock, which never runs.</summary>
sealed class ChallengeInstaller : SearchInstaller
{
    [Inject]
    readonly ChallengeRequest _request = null!;

    protected override bool HasAllHints => true;

    protected override void BindLevelSave() => Container.BindInterfaces<ChallengeSaveLevelData>().AsSingle();

    protected override void BindLevelLoader() => Container.BindInterfaces<ChallengeCoreLoader>().AsSingle();

    protected override void BindHints()
    {
        base.BindHints();
        if (ChallengeTimes.AreLimited)
            Container
                .BindInterfacesAndSelf<TimerHint>()
                .AsSingle()
                .WithArguments(TimeSpan.FromSeconds(ChallengeTimes.BonusOf(_request.Level.Difficulty)));
    }

    protected override void BindReport() => Container.BindInterfacesAndSelf<ChallengeCoreAnalytic>().AsSingle();

    protected override void BindConfig() => Container.BindInterfaces<PlayedChallenge>().AsSingle();

    protected override void BindAds() => Container.BindInterfaces<ChallengeAds>().AsSingle();

    protected override void BindMore()
    {
        Container.BindInterfaces<Daily.Timer>().AsSingle();
        if (ChallengeTimes.AreLimited)
            Container.BindInterfaces<ChallengeTimerController>().AsSingle();
        Container.BindInterfaces<IntroPopupPresenter>().AsSingle();
        Container.Install<CurtainEventsInstaller>();
    }
}
