namespace Roamly.Engine;

/// <summary>What keeps content from coming.</summary>
public enum DownloadTrouble
{
    /// <summary>The server cannot be reached, has gone in the middle, or says nothing any more.</summary>
    Connection,

    /// <summary>The disk is full.</summary>
    Storage,

    /// <summary>What comes is not what was promised.</summary>
    Content,
}

public sealed class DownloadException(DownloadTrouble trouble, string message, Exception? cause = null)
    : IOException(message, cause)
{
    public DownloadTrouble Trouble => trouble;
}
