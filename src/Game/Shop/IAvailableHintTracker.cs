namespace Code.Shop;

/// <summary>Knows which kinds of hints the shop sells. Others are not offered in levels either.</summary>
public interface IAvailableHintTracker
{
    HintType GetAvailableHints();
}
