namespace Code.Core.PvP;

/// <summary>Has a flag for every country.</summary>
public interface IFlagProvider
{
    /// <param name="key">The country's code in capitals, or what the computer sails under.</param>
    /// <returns>A plain flag for countries that have none here; nothing only if the flags are lost.</returns>
    Sprite? GetFlag(string key);
}

/// <inheritdoc cref="IFlagProvider"/>
/// <remarks>A flag that was shown once is kept until the game ends: a match shows it when the home screen has gone.</remarks>
public sealed class FlagProvider(IAddressablesService content, FlagProvider.Settings settings) : IFlagProvider, IDisposable
{
    readonly Dictionary<string, ContentReference> _flags = settings.Flags.ToDictionary(flag => flag.Key, flag => flag.Value);
    readonly Dictionary<ContentReference, IAssetLoadOperation<Sprite>> _loads = [];

    public Sprite? GetFlag(string key) => Load(_flags.GetValueOrDefault(key, settings.Default)) ?? Load(settings.Default);

    public void Dispose()
    {
        foreach (var load in _loads.Values)
            load.Dispose();
        _loads.Clear();
    }

    Sprite? Load(ContentReference flag)
    {
        if (!_loads.TryGetValue(flag, out var load))
            _loads[flag] = load = content.LoadAssetAsync<Sprite>(flag, default);
        load.WaitForCompletion();
        return load.Result;
    }

    public sealed class Settings
    {
        public FlagData[] Flags =
        [
            .. Art.Flag.Countries.Select(static country => Flag(country.ToUpperInvariant())),
            Flag(Path.AIProfile.Flag),
        ];

        public ContentReference Default = new("flags/unknown");

        static FlagData Flag(string key) => new(key, new($"flags/{key}"));
    }

    public readonly record struct FlagData(string Key, ContentReference Value);
}

public static class FlagProviderExtensions
{
    /// <summary>The flag of a person. That of the computer is called like Anguilla, whose people are no robots.</summary>
    public static Sprite? GetFlagOfPlayer(this IFlagProvider flags, string country) =>
        flags.GetFlag(country == Path.AIProfile.Flag ? "" : country);
}
