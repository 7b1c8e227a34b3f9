/*
 * Turns positions in the list of generated levels into content requests, which the base class uses
 * for what to keep and what to fetch.
 */
using Code.Main.RemoteContent;

namespace Code.Core.Generation.RemoteContent;

/// <summary>Keeps and fetches the levels of the next matches.</summary>
public sealed class GenerateContentInfoProvider(IGenerateLevelAssetProvider levels, BaseContentInfoProvider.Settings settings)
    : BaseContentInfoProvider(settings)
{
    public override int Priority => 1;

    public override IEnumerable<ContentCacheInfo> GetCacheInfo() => Around(At);

    protected override IEnumerable<ContentDownloadInfo> GetWishes() => Next(At);

    /// <summary>
    /// Null marks a position outside the list, before 0 or from Count on.
    /// </summary>
    Services.RemoteLoaderService.Content? At(int position) =>
        position >= 0 && position < levels.Count
            ? new VersusRequest(levels.GetLevelData(position)).GetContent(default, isAhead: true)
            : null;
}
