namespace Code.Services.Advertising;

public interface IAds
{
    /// <summary>Whether an ad is on the screen.</summary>
    bool IsAdActive { get; }
}
