namespace Code.UI.Windows;

public static class RewardedTrouble
{
    /// <summary>Says why there is no reward, and lets the player try again.</summary>
    public static void Explain(this IWindowFactory windows, RewardedResult result, Action tryAgain)
    {
        var trouble = result switch
        {
            RewardedResult.NoInternet => Window.NoInternetDialog,
            RewardedResult.NotAvailable => Window.NoAdsDialog,
            _ => Window.SomethingWrongDialog,
        };
        windows.CreateWindow<IDialog>(trouble, includeSafeArea: false).SetAcceptCallback(tryAgain);
    }
}
