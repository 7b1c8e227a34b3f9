using Code.Logic;
using Mirvane.PelloqSDK;

namespace Code.Airplane;

/// <summary>Asks the player once in a lifetime what they think of the game: at home, after the show for a place that was won.</summary>
public sealed class RateUsDemonstrator(Prefs prefs, IPlayFacade play) : IInitializable, IDisposable
{
    public void Initialize() => play.AnimationComplete += OnAnimationComplete;

    public void Dispose() => play.AnimationComplete -= OnAnimationComplete;

    void OnAnimationComplete()
    {
        if (prefs.WasRateUsShown())
            return;
        PelloqManager.Instance.RequestReview();
        prefs.SetRateUsShown(true);
    }
}
