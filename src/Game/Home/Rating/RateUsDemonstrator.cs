namespace Code.Airplane;

/// <summary>
/// Asks the player once in a lifetime what they think of the game: at home, after the show for a place that was won. What else
/// opens there by itself comes first.
/// </summary>
public sealed class RateUsDemonstrator(Prefs prefs, IPlayFacade play) : IInitializable, IDisposable
{
    /// <summary>Frames in which another window would have opened.</summary>
    const int Patience = 30;

    readonly CancellationTokenSource _lifetime = new();

    public void Initialize() => play.AnimationComplete += OnAnimationComplete;

    public void Dispose()
    {
        play.AnimationComplete -= OnAnimationComplete;
        _lifetime.CancelAndDispose();
    }

    void OnAnimationComplete() => AskAsync(_lifetime.Token).Forget();

    async Task AskAsync(CancellationToken ct)
    {
        await Step.Frames(Patience, ct);
        // Cards may lie before the middle of what holds the buttons, but not before the buttons.
        var home = play.GetButton()?.Transform.Parent!.Object ?? play.GetAnimation().Object;
        await Step.Until(() => App.Current.Interface.CanReach(home), ct);
        if (prefs.WasRateUsShown())
            return;
        PelloqManager.Instance.RequestReview();
        prefs.SetRateUsShown(true);
    }
}
