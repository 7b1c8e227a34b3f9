namespace Code.Core.PvP;

/// <summary>Lets the rival find things at once, for the developer's console.</summary>
public interface IBotTrackerEditor
{
    void IncreaseScore(int amount);
}
