namespace Code.Core.PvP;

/// <summary>How many things a match hides.</summary>
public static class MatchSize
{
    const int Usual = 20;

    /// <summary>
    /// With less than one of the packs nothing would be hidden, and so everything would be found at once. Every sheet has room for
    /// the usual number, and not for more.
    /// </summary>
    public static int Read()
    {
        int count = AppHost.RemoteConfig.Get<int>(Path.RemoteConfig.Keys.PvPItemCount);
        if (count is >= MatchDeal.ItemInPack and <= Usual)
            return count;
        Log.Error($"'{Path.RemoteConfig.Keys.PvPItemCount}' is {count}. A match hides {Usual} things instead.");
        return Usual;
    }
}
