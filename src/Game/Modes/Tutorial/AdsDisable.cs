namespace Code.Tutorial;

/// <summary>Nothing interrupts the first trip.</summary>
public sealed class AdsDisable : ICoreAds
{
    public void WinScreenCloseAds() { }
}
