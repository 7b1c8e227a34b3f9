using Code.Services.Addressables;

namespace Code.UI.Windows;

/// <summary>A framed photo that appears when it is loaded, and is let go with its window.</summary>
public sealed class PlacePhoto : Component
{
    IAssetLoadOperation<Sprite>? _load;

    public PhotoLook Look { get; private set; } = null!;

    public static PlacePhoto Build(SceneObject on, Art.PhotoFrame frame, Place place)
    {
        var look = on.Photo(frame, place);
        return look.Object.Add<PlacePhoto>(photo => photo.Look = look);
    }

    public async Task ShowAsync(ContentReference? photo, IAddressablesService addressables)
    {
        if (photo.IsNullOrEmpty())
            return;
        _load = addressables.LoadAssetAsync<Sprite>(photo!, default);
        await _load.WaitForCompletionAsync(default);
        Look.Picture.Sprite = _load.Result;
    }

    protected override void OnDestroyed() => _load?.Dispose();
}
