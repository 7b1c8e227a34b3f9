using static Code.Data.Path;
using Keys = Code.Data.Path.RemoteConfig.Keys;

namespace Code.Daily;

/// <summary>The time limit of a daily picture. It begins with a window that shows what is searched.</summary>
public sealed class DailyTimerController(
    ITimer timer,
    IWindowFactory windowFactory,
    IGlobalWindowFactory? questions,
    IWinObserver winObserver,
    IApplicationFocusObserver focus,
    IAvailableHintTracker hintTracker,
    ISceneLoader scenes,
    DailyRequest request,
    DailyCoreAnalytic analytic,
    DailyItemSelecter? guide
) : TimeLimit(timer, windowFactory, questions, winObserver, focus, hintTracker, scenes, DailyWindows.Settings), IStartGame
{
    readonly IWindowFactory _windowFactory = windowFactory;
    PopUp? _intro;

    protected override int Limit => AppHost.RemoteConfig.Get<int>(Keys.DailyTimeLimit);

    protected override int Bonus => AppHost.RemoteConfig.Get<int>(Keys.DailyBonusTime);

    protected override string Placement => Path.Ads.Placements.Rewarded.DailyAddTime;

    public override void Initialize()
    {
        base.Initialize();
        _intro = _windowFactory
            .CreateWindow(
                DailyWindows.Intro,
                false,
                new IntroPopup.Context(Limit, Code.Data.Path.Daily.ItemCount, request.Level.ItemSprite, Begin)
            )
            .Get<PopUp>();
    }

    /// <summary>Nobody should miss how the introduction comes in.</summary>
    public void StartGame() => _intro?.Enter();

    void Begin()
    {
        if (guide != null)
            guide.Play(Release);
        else
            Release();
    }

    protected override void ReportExtraTime() => analytic.ExtraTimeAnalytic();

    protected override void GiveUp()
    {
        analytic.CancelLevelAnalytic();
        base.GiveUp();
    }
}
