namespace Roamly.Engine;

/// <summary>Shows what hangs below it only inside its rectangle. What is cut off takes no hits.</summary>
public sealed class RectMask : Component
{
    /// <summary>How far the edges are moved inwards.</summary>
    public Insets Inset
    {
        get;
        set
        {
            field = value;
            Object?.World.Changed();
        }
    }

    /// <summary>What stays visible, seen from the pivot.</summary>
    public Box Area => Inset.Inside(Rect.Area);
}
