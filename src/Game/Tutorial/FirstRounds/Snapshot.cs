namespace Code.Tutorial;

/// <summary>A small photo of one spot in the picture, with a ring around what hides there.</summary>
public sealed class Snapshot : Component
{
    const float Width = 264;

    /// <summary>Half the height of what is on it, in units of the world.</summary>
    const float View = .95f;

    /// <summary>On fine screens a unit has two pixels.</summary>
    const int Fineness = 2;

    public TextureImage Picture = null!;
    public Camera Lens = null!;

    public static Snapshot Build(SceneObject on, float x, float y, float angle)
    {
        Place paper = Place.Around(x, y, 300, 320),
            photo = (paper.Left + 18, paper.Top + 18, Width, Width);
        var card = on.Image(Art.Panel.Card with { Corner = 22, Line = 6, Tone = 7, Drop = 12, Cut = (int)x }, paper).Object;
        card.Transform.LocalAngle = angle;
        var frame = Art.PhotoFrame.Plain with { Corner = 10 };
        var picture = card.Group("Picture", frame.Inside(photo)).Add<TextureImage>();
        card.Image(frame, photo);
        card.Image(new Art.Marker(Art.Mark.Ring), x, photo.MidY, 150);
        return card.Add<Snapshot>(snapshot =>
        {
            snapshot.Picture = picture;
            snapshot.Lens = new SceneObject("Lens", card.Transform).Add<Camera>(static lens =>
            {
                lens.Enabled = false;
                lens.LayerMask = ~Layers.Mask("UI");
                lens.OrthographicSize = View;
            });
        });
    }

    public void Take(IPickableItem item)
    {
        const int pixels = (int)Width * Fineness;
        Lens.Transform.Position = item.Icon.Bounds.Centre with { Z = -10 };
        Picture.Texture = Lens.Target = new(pixels, pixels);
        Lens.Render();
    }

    protected override void OnDestroyed() => Lens.Target?.Dispose();
}
