namespace Code.Core.Generation;

/// <summary>
/// Makes the levels of the coming matches out of halves, things and tables, so that their content can be fetched ahead. The
/// number of a match decides by chance what is in its level; what was used least has the first turn.
/// </summary>
/// <param name="ahead">How many levels are known after the next one.</param>
public sealed class GenerateLevelAssetProvider(
    IPvPConfigReader match,
    IPrefs prefs,
    GenerateLevelAssetProvider.Settings settings,
    int ahead
) : IGenerateLevelAssetProvider, IInitializable, IDisposable
{
    readonly List<GenerateLevelData> _levels = [];

    /// <summary>Counts what is in the levels to come as well. It is never saved.</summary>
    PvPProgressData _uses = new();

    public int Count => _levels.Count;

    public GenerateLevelData GetLevelData(int position) => _levels[position];

    public GenerateLevelData? GetLevelDataBySeed(int seed) => _levels.Find(level => level.Seed == seed);

    public void Initialize()
    {
        if (settings.IsEmpty)
            return;
        _uses = prefs.GetPvPProgress();
        int first = _uses.Loop;
        for (int i = 0; i <= Math.Max(0, ahead); i++)
            _levels.Add(Make(first + i));
        match.SetLevelDirty += Advance;
    }

    public void Dispose() => match.SetLevelDirty -= Advance;

    /// <summary>The next match has begun: its level counts as used, and one more is made.</summary>
    void Advance(PvPProgressData record)
    {
        record.Use(_levels[0]);
        _levels.RemoveAt(0);
        _levels.Add(Make(record.Loop + _levels.Count));
    }

    /// <summary>The order of the draws is fixed: style, things, tiles, table.</summary>
    GenerateLevelData Make(int seed)
    {
        var random = new SeededRandom(seed);
        T Draw<T>(IReadOnlyList<T> from) => from[random.Next(from.Count)];
        var (tiles, packs, backgrounds) = settings.SpawnElementProvider;
        var style = Draw(settings.AvailableStyles);
        var pack = Draw(packs.LeastUsed(UseCounts.KeyOf, _uses.Items));
        UseCounts.Use(_uses.Items, UseCounts.KeyOf(pack));
        var chosen = new List<TileReference>();
        foreach (var (type, count) in settings.Reference.TilesRequest)
        {
            var fitting = tiles.Where(tile => tile.TileType == type && tile.TileStyle.HasFlag(style)).ToList();
            List<TileReference> pool = [];
            for (int i = 0; i < count; i++)
            {
                if (pool.Count == 0)
                    pool = fitting.LeastUsed(UseCounts.KeyOf, _uses.Tiles);
                var tile = Draw(pool);
                chosen.Add(tile);
                pool.Remove(tile);
                fitting.Remove(tile);
                UseCounts.Use(_uses.Tiles, UseCounts.KeyOf(tile));
            }
        }
        var background = Draw([.. backgrounds.Where(background => background.Style == style)]);
        return new(seed, settings.Reference, settings.ItemTemplate, chosen, pack, background);
    }

    /// <summary>What there is to choose from. Without any of it there are no matches, and all else can be played.</summary>
    public sealed record Settings
    {
        public GenerateLevelReference Reference { get; init; } = new([], new(""));
        public ContentReference? ItemTemplate { get; init; }
        public SpawnElementProvider SpawnElementProvider { get; init; } = new([], [], []);
        public IReadOnlyList<TileStyle> AvailableStyles { get; init; } = [];

        public bool IsEmpty => AvailableStyles.Count == 0;

        /// <summary>Every level is a sheet with two halves.</summary>
        public static Settings From(MatchFile file) =>
            new()
            {
                Reference = new([new(TileType.TriangleLeft, 1), new(TileType.TriangleRight, 1)], new(MatchSheet.Template.Key)),
                ItemTemplate = new(PickableItem.Template.Key),
                SpawnElementProvider = new(
                    [
                        .. file.Halves.Select(half => new TileReference(
                            half.IsUpper ? TileType.TriangleLeft : TileType.TriangleRight,
                            StyleOf(half.Light),
                            new(half.Half)
                        )),
                    ],
                    [.. file.Packs.Select(pack => new ContentReference(pack))],
                    [
                        .. file.Tables.Select(table => new GenerateBackground(
                            StyleOf(table.Light),
                            new(table.Top),
                            new(table.Bottom)
                        )),
                    ]
                ),
                AvailableStyles = [.. file.Tables.Select(table => StyleOf(table.Light))],
            };

        static TileStyle StyleOf(string light) => Enum.Parse<TileStyle>(light, ignoreCase: true);
    }
}
