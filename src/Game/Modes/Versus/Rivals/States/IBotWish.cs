namespace Code.Core.PvP;

/// <summary>Whether the rival wants to win just now.</summary>
public interface IBotWish
{
    event Action<bool>? Update;

    bool IsTryWin { get; }
}
