using Code.Services.Addressables;

namespace Code.UI.Windows;

/// <summary>A framed photo that appears when it is here, also from afar, and is let go with its window.</summary>
public sealed class PlacePhoto : Component
{
    IProvisionOpHandle? _photo;

    public PhotoLook Look { get; private set; } = null!;

    public static PlacePhoto Build(SceneObject on, Art.PhotoFrame frame, Place place)
    {
        var look = on.Photo(frame, place);
        return look.Object.Add<PlacePhoto>(photo => photo.Look = look);
    }

    public void Show(ContentReference? photo, IAssetsProvider assets)
    {
        if (!photo.IsNullOrEmpty())
            _photo = assets.LoadAssetAsync<Sprite>(photo).ProvideTo(Look.Picture);
    }

    protected override void OnDestroyed() => _photo?.Dispose();
}
