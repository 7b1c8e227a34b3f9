namespace Code.Core;

/// <summary>Counts the levels that are won.</summary>
public interface IGeneralStatsTracker : IGeneralStatsReader
{
    void Win();
}
