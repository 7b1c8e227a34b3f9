namespace Code.Shop;

/// <summary>How an offer was paid for, and what came of it.</summary>
public readonly record struct OfferRequestResult(OfferRequestFlow Flow, OfferRequestResultStatus Status);

public enum OfferRequestFlow
{
    Unknown = 0,

    /// <summary>With a clip.</summary>
    Rewarded = 1,
    Coins = 3,
}

public enum OfferRequestResultStatus
{
    Failed = 0,
    RewardedFailed = 2,
    NoInternet = 3,
    RewardedNotAvailable = 4,
    Successful = 5,
    NotEnoughCoins = 6,
}
