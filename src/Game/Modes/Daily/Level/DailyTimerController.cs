using static Code.Data.Path;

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
    IMagnetHint magnet,
    DailyRequest request,
    DailyCoreAnalytic analytic,
    DailyItemSelecter? guide,
    DailyTimerController.Times times
) : TimeLimit(timer, windowFactory, questions, winObserver, focus, hintTracker, scenes, magnet, DailyWindows.Settings), IStartGame
{
    readonly IWindowFactory _windowFactory = windowFactory;
    PopUp? _intro;

    protected override int Limit => times.Limit;

    protected override int Bonus => times.Bonus;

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

    /// <summary>Seconds for a picture, and those that can be added.</summary>
    public sealed record Times(int Limit, int Bonus);
}
