namespace Code.Core.PvP;

/// <summary>Tells that the rival was faster.</summary>
public interface IBotWinObserver
{
    /// <summary>The match is lost, and nothing covers the screen: now the player may see it.</summary>
    event Action? Win;

    /// <summary>The rival has found everything. A clip may still be playing.</summary>
    event Action? PreWin;
}
