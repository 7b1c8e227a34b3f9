using Code.Main.RemoteContent;

namespace Code.Difference.RemoteContent;

public static class RemoteContentExtensions
{
    /// <summary>The photo of a level with differences.</summary>
    public static IDownloadProvisionDescriptor<Sprite> LoadDifferenceLevelPreview(
        this IAssetsProvider provider,
        DifferenceLevelDescriptor descriptor
    ) => provider.LoadPreview(new DifferenceRequest(descriptor));
}
