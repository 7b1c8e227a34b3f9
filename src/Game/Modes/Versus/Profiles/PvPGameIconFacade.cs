namespace Code.Core.PvP;

/// <summary>One side of a match: a face in its frame, with a name and a flag where there is room for them.</summary>
public sealed class PvPGameIconFacade : Component, IIconFacade
{
    public Image Icon = null!,
        Frame = null!;

    public Image? Flag;

    public Label? Name;

    /// <summary>Marks who leads, where that is shown.</summary>
    public SceneObject? Fire;

    public CanvasGroup CanvasGroup = null!;

    public void SetIcon(Sprite sprite) => (Icon.Art, Icon.Sprite) = (null, sprite);

    public void SetFrame(Sprite sprite) => FramePicture.Show(sprite, Frame);

    public void SetFlag(Sprite sprite) => Flag?.Sprite = sprite;

    /// <summary>Builds the face and its frame. Until its pictures come it shows nobody in particular.</summary>
    public static PvPGameIconFacade Build(SceneObject on, Place place)
    {
        var badge = on.Group("Badge", place);
        var frame = new Art.ProfileFrame();
        return badge.Add<PvPGameIconFacade>(view =>
        {
            view.CanvasGroup = badge.Add<CanvasGroup>();
            (view.Icon, view.Frame) = (badge.Image(new Art.UnknownFace(), frame.Inside(place)), badge.Image(frame, place));
        });
    }
}
