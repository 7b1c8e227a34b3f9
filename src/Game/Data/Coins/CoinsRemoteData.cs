namespace Code.Core.Coins;

/// <summary>What coins are worth. Without a record there are none in the game.</summary>
public sealed class CoinsRemoteData
{
    public bool IsEnable { get; set; }

    /// <summary>What a place costs.</summary>
    public IReadOnlyDictionary<string, int> Prices { get; set; } = new Dictionary<string, int>();

    /// <summary>What a place pays.</summary>
    public IReadOnlyDictionary<string, int> Incomes { get; set; } = new Dictionary<string, int>();

    public static CoinsRemoteData Read()
    {
        AppHost.RemoteConfig.TryGetValue(Path.RemoteConfig.Keys.CoinsData, out CoinsRemoteData? data);
        return data ?? new();
    }
}
