namespace Code.Core.PvP;

/// <summary>Knows from which country the player comes.</summary>
public interface ILocationTracker
{
    /// <summary>The code of ISO 3166 in capitals; empty if nobody knows.</summary>
    Task<string> GetCountryCodeAsync(CancellationToken token);
}
