namespace Code.Core;

/// <summary>Knows how many levels were ever won, in all modes.</summary>
public interface IGeneralStatsReader
{
    int GetWinCount();
}
