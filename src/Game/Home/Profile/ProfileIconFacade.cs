namespace Code.UI.Passport;

/// <summary>A face in its frame, if need be with a flag.</summary>
public sealed class ProfileIconFacade : Component, IIconFacade
{
    public Image Picture = null!,
        Frame = null!;

    public Image? Flag;

    /// <summary>Raised each time it comes into view.</summary>
    public event Action? Update;

    public void SetIcon(Sprite sprite) => Picture.Sprite = sprite;

    public void SetFrame(Sprite sprite) => FramePicture.Show(sprite, Frame);

    public void SetFlag(Sprite sprite) => Flag?.Sprite = sprite;

    protected override void OnEnabled() => Update?.Invoke();

    /// <summary>Builds it without pictures; whoever drives it brings them.</summary>
    public static ProfileIconFacade Build(SceneObject on, Place place)
    {
        var root = on.Group("Profile", place);
        return root.Add<ProfileIconFacade>(icon =>
        {
            icon.Picture = Empty(root, new Art.ProfileFrame(Art.Rim.Plain).Inside(place));
            icon.Frame = Empty(root, place);
        });
    }

    static Image Empty(SceneObject root, Place place)
    {
        var image = root.Group("Picture", place).Add<Image>();
        image.TakesHits = false;
        return image;
    }
}
