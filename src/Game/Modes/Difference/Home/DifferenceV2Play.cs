using Code.Difference.RemoteContent;

namespace Code.Difference;

/// <summary>Shows the level that comes next, and starts it. After the last one the first comes again.</summary>
public sealed class DifferenceV2Play(
    DifferenceConfig config,
    IDifferenceProgress progress,
    IAssetsProvider assets,
    IDifferenceLevelLoader levelLoader,
    Button button,
    IReadOnlyList<PlacePhoto> photos
) : IInitializable, IDisposable
{
    DifferenceLevelDescriptor? _descriptor;

    public void Initialize()
    {
        int count = config.Progression.Count;
        button.IsInteractable = count > 0;
        if (count == 0)
            return;
        _descriptor = config.Progression[progress.GetIter() % count];
        button.Clicked += Play;
        foreach (var photo in photos)
            photo.Show(assets.LoadDifferenceLevelPreview(_descriptor));
    }

    public void Dispose() => button.Clicked -= Play;

    void Play() => levelLoader.LoadLevel(_descriptor!);
}
