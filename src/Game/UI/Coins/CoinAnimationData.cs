namespace Code.Core.Coins;

/// <summary>How coins fly in this game: they burst apart, then dive one by one.</summary>
public sealed class CoinAnimationData : SettingsData
{
    public CoinCollectAnimator.Settings CoinCollectAnimator = new()
    {
        StartPositionNoiseStrength = 120,
        WaitDelay = .05f,
        MoveDuration = .55f,
        StartDelay = .5f,
    };

    public override void InstallBindings() => Bind(CoinCollectAnimator);
}
