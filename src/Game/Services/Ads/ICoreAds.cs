namespace Code.Services.Advertising;

/// <summary>The ads around a level.</summary>
public interface ICoreAds
{
    /// <summary>Called when the player leaves the window of a won level.</summary>
    void WinScreenCloseAds();
}

/// <summary>Levels come without ads.</summary>
public sealed class CoreAdsDummy : ICoreAds
{
    public void WinScreenCloseAds() { }
}
