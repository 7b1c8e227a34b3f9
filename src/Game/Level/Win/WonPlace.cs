namespace Code.UI.Windows;

/// <summary>
/// The place that was searched through: its photo, or the picture itself if there is none, its name, and the number of things
/// found in it.
/// </summary>
public sealed class WonPlace : Component
{
    public PlacePhoto Photo = null!;
    public Label Name = null!;
    public Label Count = null!;
    public Image Stamp = null!;

    /// <summary>Lets the level shine through from behind.</summary>
    public Frost Night = null!;

    void Construct(IGameConfig game, ILevel level, LevelRequest request, IAssetsProvider assets)
    {
        (Name.Text, Count.Text) = (game.GetName(), $"{level.Total}/{level.Total}");
        Night.SeesInterface = request.IsInInterface;
        if (request.HasWidePhoto)
            Widen();
        var picture = (level.GetInstance() as Logic.Level)?.Backgrounds.FirstOrDefault();
        // A place without colours has none here either.
        Photo.Look.Print = picture?.SharedMaterial;
        Photo.Look.IsMirrored = picture?.Transform.Scale.X < 0;
        if (request.Photo == null && picture != null)
            Photo.Look.Picture.Sprite = picture.Sprite;
        else
            Photo.Show(request.Photo, assets);
    }

    /// <summary>The card changes its shape around its middle.</summary>
    void Widen()
    {
        Rect.SizeDelta = new(760, 600);
        Photo.Look.Lay(Art.PhotoFrame.Plain, (190, 590, 700, 394));
        Sheet.Lay(Name.Rect, Place.Around(540, 1080, 640, 120));
        Sheet.Lay(Stamp.Rect, Place.Around(866, 886, Stamp.Rect.Width, Stamp.Rect.Height));
    }
}
