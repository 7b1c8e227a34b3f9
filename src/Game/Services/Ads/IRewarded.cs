namespace Code.Services.Advertising;

/// <summary>Clips that the player chooses to watch for a reward.</summary>
public interface IRewarded
{
    /// <param name="onResult">Called once: when the clip has ended, or at once if there is none.</param>
    void ShowRewarded(string placement, Action<RewardedResult> onResult);
}

public enum RewardedResult
{
    Failed,
    NoInternet,
    NotAvailable,
    Successful,
}

public static class RewardedExtensions
{
    public static Task<RewardedResult> ShowRewardedAsync(this IRewarded rewarded, string placement)
    {
        var end = new TaskCompletionSource<RewardedResult>();
        rewarded.ShowRewarded(placement, end.SetResult);
        return end.Task;
    }
}
