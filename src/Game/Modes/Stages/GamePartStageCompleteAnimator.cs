namespace Code.Modes.Stages;

/// <summary>
/// Leads the player from one stage to the next: a mark on the strip, a window with coins, and new cells in the tray. As long as
/// it lasts the buttons are deaf and nobody loses lives or time.
/// </summary>
public sealed class GamePartStageCompleteAnimator(
    GameUI gameUI,
    IWindowFactory windows,
    IGamePartProgressBar progressBar,
    IGamePartWinObserver winObserver,
    IGamePartLogicEditor logic,
    IGamePartStageProgress progress,
    IGamePartStageAdvance stage,
    IItemPickAnimation flights,
    ILifeEditor? rule,
    IScrollBarEditor scrollBar
) : IInitializable, IDisposable
{
    /// <summary>Milliseconds after the last find has landed.</summary>
    const int StartDuration = 150;

    const float CoinHideDuration = .18f,
        CoinStartDelay = .1f,
        CoinBigScale = 1.5f,
        CoinBigDuration = .12f,
        CoinDefaultDuration = .2f;

    /// <summary>How far below its place the number comes in.</summary>
    static readonly Vector3 Below = new(0, -300, 0);

    readonly CancellationTokenSource _lifetime = new();

    /// <summary>Counts the stages that were done: one without anything to find is done as soon as it comes.</summary>
    int _done;

    public void Initialize() => stage.OnStateCompleted += CompleteStage;

    public void Dispose()
    {
        stage.OnStateCompleted -= CompleteStage;
        _lifetime.CancelAndDispose();
    }

    void CompleteStage()
    {
        _done++;
        rule?.Stop();
        gameUI.Unsubscribe();
        Guard(StartAnimation(_lifetime.Token)).Forget();
    }

    /// <summary>Whatever goes wrong in between, the player can play on or leave.</summary>
    async Task Guard(Task passage)
    {
        try
        {
            await passage;
        }
        catch (Exception error) when (error is not OperationCanceledException)
        {
            Resume();
            throw;
        }
    }

    async Task StartAnimation(CancellationToken ct)
    {
        logic.StageUpgraded(stage.CurrentIter);
        await flights.WaitAllAnimation(ct);
        await Step.Delay(StartDuration, ct);
        await progress.Facade.Selector.CompleteAnimation(ct);
        await progress.Facade.Elements[stage.CurrentIter].Active(ct);
        await Coin.ScaleTo(0, CoinHideDuration).With(Ease.In).WaitForEnd(ct);
        if (!winObserver.IsCompleted)
            windows
                .CreateWindow<IDialog>(Window.StageComplete, includeSafeArea: false)
                .SetAcceptCallback(() => Guard(NewStageAnimation(ct)).Forget());
    }

    async Task NewStageAnimation(CancellationToken ct)
    {
        int done = _done;
        progress.Facade.Elements[stage.CurrentIter].ActiveImmediately();
        stage.Upgrade();
        progress.SetupCurrentSelector();
        logic.SetCurrentStage();
        scrollBar.ShowAnimation();
        progressBar.UpdateProgress(null);
        var selector = progress.Facade.Selector;
        var place = selector.Transform.Position;
        await Step.All(selector.NewStageAnimation(place + Below * selector.Transform.Scale.Y, place, ct), ShowCoin(ct));
        if (done == _done)
            Resume();
    }

    Transform Coin => progress.Facade.Coin.Transform;

    Task ShowCoin(CancellationToken ct) =>
        new Sequence()
            .Delay(CoinStartDelay)
            .Append(Coin.ScaleTo(CoinBigScale, CoinBigDuration).With(Ease.Out))
            .Append(Coin.ScaleTo(1, CoinDefaultDuration).With(Ease.Back))
            .WaitForEnd(ct);

    void Resume()
    {
        rule?.Start();
        gameUI.Setup();
    }
}
