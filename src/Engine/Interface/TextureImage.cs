namespace Roamly.Engine;

/// <summary>Shows a whole texture, such as what a camera has drawn into one.</summary>
public sealed class TextureImage : Graphic
{
    Sprite? _whole;

    public Texture? Texture
    {
        get;
        set
        {
            field = value;
            _whole = value == null ? null : new(value);
            Object?.World.Changed();
        }
    }

    internal override void Draw(Painter painter)
    {
        if (_whole != null)
            painter.Draw(_whole, Rect.Area, Colour);
    }
}
