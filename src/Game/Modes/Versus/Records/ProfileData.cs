namespace Code.Core.PvP;

/// <summary>One side of a match, as the other sees it. It is put together once and then only read.</summary>
public sealed record ProfileData
{
    public string NickName { get; init; } = "";

    /// <summary>The flag itself.</summary>
    public Sprite? Country { get; init; }

    /// <summary>The identifiers of its picture and of the frame around it.</summary>
    public string Icon { get; init; } = "";

    public string Frame { get; init; } = "";

    /// <summary>How many matches it has won.</summary>
    public int Win { get; init; }
}
