namespace Code.Tutorial;

/// <summary>
/// Begins the lessons, each of which starts the next one. Whoever comes back goes on with the first that is still to do.
/// </summary>
public sealed class TutorialStartUp(
    ILevel level,
    IItemSelecter itemSelecter,
    IZoomChanger zoomChanger,
    IBottomBar bottomBar,
    IModeDescribe modeDescribe,
    IHintFocus hintFocus,
    OnboardingAnalytic report,
    IWinObserver winObserver,
    GameUI hud,
    Camera camera,
    Prefs prefs,
    BootScreen? startPicture,
    CoreTutorialInstaller.Lessons lessons
) : ILateInitializable, IPostPlay, IDisposable
{
    readonly CancellationTokenSource _life = new();

    public void LateInitialize()
    {
        if (prefs.GetHintTutor())
            hud.Withdraw();
    }

    /// <summary>Everything may have been found in an earlier visit: then the level is won already.</summary>
    public void PostPlay()
    {
        if (!winObserver.IsCompleted)
            BeginAsync(_life.Token).Forget();
    }

    public void Dispose() => _life.CancelAndDispose();

    /// <summary>Nobody would see a lesson behind the picture of the start.</summary>
    async Task BeginAsync(CancellationToken ct)
    {
        await Step.Until(() => startPicture is not { IsLeaving: false }, ct);
        if (prefs.GetTriggerTutor())
        {
            prefs.CompleteTriggerTutor();
            report.Start();
        }
        if (prefs.IsCompletePickItemStateTutor())
            itemSelecter.Play(level.GetHiddenItems().GetNearItem(camera.Transform.Position)!, CompleteCollect, null);
        else if (lessons.Zoom && prefs.GetCompleteZoom())
            zoomChanger.Show();
        else if (prefs.GetBottomBarTutor())
            bottomBar.Show();
        else if (lessons.Rule && prefs.GetCompleteLife())
            modeDescribe.Show();
        else
            hintFocus.Activate();
    }

    void CompleteCollect()
    {
        prefs.CompleteCollectTutor();
        if (lessons.Zoom)
            zoomChanger.Show();
        else
            bottomBar.Show();
    }
}
