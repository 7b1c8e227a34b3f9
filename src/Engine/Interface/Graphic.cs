using System.Numerics;

namespace Roamly.Engine;

/// <summary>Something that shows in a rectangle of a canvas.</summary>
public abstract class Graphic : Component
{
    /// <summary>Multiplied with what it shows.</summary>
    public Colour Colour
    {
        get;
        set
        {
            if (field == value)
                return;
            field = value;
            Object?.World.Changed();
        }
    } = Colour.White;

    /// <summary>Whether a pointer over it meets it. Input of the world ignores every point over such a graphic.</summary>
    public bool TakesHits { get; set; } = true;

    /// <summary>All that it may draw, seen from the pivot.</summary>
    internal virtual Box Reach => Rect.Area;

    /// <summary>The only print that it has drawn, if that lies pixel by pixel.</summary>
    internal virtual Imprint? Drawn => null;

    /// <summary>Draws it; the painter stands in the object's place.</summary>
    internal abstract void Draw(Painter painter);

    /// <summary>Whether it can be met at this point, seen from the pivot.</summary>
    internal virtual bool IsAt(Vector2 point) => Rect.Area.Contains(point);
}
