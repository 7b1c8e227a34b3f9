namespace Code.Challenges;

/// <summary>The time limit of a challenge, which depends on how hard it is. It begins when the introduction is closed.</summary>
public sealed class ChallengeTimerController(
    ITimer timer,
    IWindowFactory windowFactory,
    IGlobalWindowFactory? questions,
    IWinObserver winObserver,
    IApplicationFocusObserver focus,
    IAvailableHintTracker hintTracker,
    ISceneLoader scenes,
    IMagnetHint magnet,
    IIntroObserver introObserver,
    IInterstitialPresenter interstitial,
    ChallengeCoreAnalytic analytics,
    ChallengeRequest request
) : TimeLimit(timer, windowFactory, questions, winObserver, focus, hintTracker, scenes, magnet, Windows)
{
    static readonly Settings Windows = new(
        new AddressablesWindowReference(new(ChallengeTimeoutWindows.Offer.Key)),
        new AddressablesWindowReference(new(ChallengeTimeoutWindows.OfferForTimer.Key)),
        new AddressablesWindowReference(new(TimeWindows.Added.Key))
    );

    protected override int Limit => ChallengeTimes.LimitOf(request.Level.Difficulty);
    protected override int Bonus => ChallengeTimes.BonusOf(request.Level.Difficulty);
    protected override string Placement => Path.Ads.Placements.Rewarded.ChallengeAddTime;

    public override void Initialize()
    {
        base.Initialize();
        introObserver.OnIntroComplete += Release;
    }

    protected override void ReportExtraTime() => analytics.ExtraTimeAnalytic();

    protected override void GiveUp()
    {
        interstitial.ShowInterstitial(Path.Ads.Placements.Interstitial.ChallengeLoseCancel);
        base.GiveUp();
    }
}
