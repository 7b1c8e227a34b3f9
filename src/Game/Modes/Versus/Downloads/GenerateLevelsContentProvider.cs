/*
 * Lists the assets that make up a generated level, found by its seed: tiles, item collection and
 * background. It also supplies the seed and game type as metadata under analytics names.
 */
namespace Code.Core.Generation.RemoteContent;

/// <summary>Levels are named by their seeds.</summary>
public interface IGenerateLevelsContentProvider : IRemoteContentProvider<int, GenerateLevelContent>;

/// <summary>Knows the content of the levels of the coming matches.</summary>
public sealed class GenerateLevelsContentProvider(IGenerateLevelAssetProvider levels)
    : BaseRemoteContentProvider<int, GenerateLevelContent>,
        IGenerateLevelsContentProvider
{
    /// <summary>
    /// All is 65535 and so contains the Level bit, while None yields an empty list. A seed without
    /// level data gives an empty list too, not an error.
    /// </summary>
    protected override IEnumerable<object> GetContentObjects(int seed, GenerateLevelContent kinds) =>
        kinds.HasFlag(GenerateLevelContent.Level) && levels.GetLevelDataBySeed(seed) is { } level
            ?
            [
                .. level.TileReferences.Select(static tile => tile.Instance!),
                level.ItemCollection!,
                .. level.Background.GetContentReferences(),
            ]
            : [];

    protected override IReadOnlyDictionary<string, object> GetMetadata(int seed) =>
        new Dictionary<string, object>
        {
            [Path.Analytic.Parameter.Level] = seed,
            [Path.Analytic.Parameter.Game] = Path.Analytic.Value.GameType.Generate,
        };
}
