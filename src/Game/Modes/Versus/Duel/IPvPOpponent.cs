namespace Code.Core.PvP;

/// <summary>Who asks for a duel.</summary>
public interface IPvPOpponent
{
    /// <summary>Always the same one.</summary>
    Task<ProfileData> GetData(CancellationToken token);
}
