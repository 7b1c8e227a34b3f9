namespace Code.Core.PvP;

/// <summary>Whether the rival can be reached. The computer always can.</summary>
public interface IPvPConnection
{
    event Action? ConnectionRecovered;

    bool HasConnection { get; }

    /// <summary>Looks anew. The player is told when the connection is lost.</summary>
    void UpdateConnection();
}

public interface IPvPInternetEditor
{
    /// <summary>Acts as if the connection had been lost.</summary>
    void LostConnection();
}
