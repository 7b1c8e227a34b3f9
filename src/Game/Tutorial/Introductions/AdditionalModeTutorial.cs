using Code.Airplane;

namespace Code.Tutorial;

/// <summary>
/// Turns the carousel back to the place that was won last, and asks there how to play it. The player can only watch.
/// </summary>
/// <param name="pager">None where the home screen has no carousel.</param>
public sealed class AdditionalModeTutorial(
    IWindowFactory windows,
    IProgress progress,
    Pager? pager,
    CompleteAnimation.Settings settings
) : IAdditionalModeTutorial, IDisposable
{
    readonly CancellationTokenSource _lifetime = new();

    public void Trigger() => LeadAsync(_lifetime.Token).Forget();

    public void Dispose() => _lifetime.CancelAndDispose();

    async Task LeadAsync(CancellationToken ct)
    {
        var blocker = windows.CreateWindow(Window.TouchBlocker, includeSafeArea: false);
        try
        {
            int page = pager?.CurrentPage ?? progress.GetIter();
            if (pager != null && page != 0)
                await TurnBackAsync(pager, ct);
            windows.CreateWindow(Window.ModeChoose, includeSafeArea: true, Math.Max(0, page - 1));
        }
        finally
        {
            // Whatever has gone wrong, the player must not stay locked out.
            if (!ct.IsCancellationRequested)
                windows.CloseWindow(blocker);
        }
    }

    async Task TurnBackAsync(Pager pager, CancellationToken ct)
    {
        float speed = pager.TransitionSpeed;
        pager.TransitionSpeed = settings.ScrollSpeed;
        pager.Previous();
        await Step.Delay((int)(settings.DelayOnChangeLevel * 1000), ct);
        pager.TransitionSpeed = speed;
    }
}
