namespace Roamly.Engine;

/// <summary>Shows an artwork as large as the rectangle.</summary>
public sealed class ArtImage : ArtGraphic
{
    public IArtwork? Art
    {
        get;
        set
        {
            field = value;
            Object?.World.Changed();
        }
    }

    public ArtState State
    {
        get;
        set
        {
            field = value;
            Object?.World.Changed();
        }
    }

    internal override void Draw(Painter painter)
    {
        if (Art != null)
            Show(painter, Art, Rect.Area, State, Colour);
    }
}
