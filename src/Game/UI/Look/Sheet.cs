namespace Code.UI.Look;

/// <summary>
/// Where the design's measures begin. All that hangs below the object, however deep, is placed by them: a label in a window says
/// where it is on the screen, not in the window. <list type="bullet"> <item>A screen or window begins with <see
/// cref="AsScreen"/>: 0 to 1080 is the column in the middle, y counts from the top.</item> <item>A part that is used in many
/// places (cell, card, row) begins with <see cref="AsPart"/>: measures count from its own upper left corner.</item> </list>
/// </summary>
public sealed class Sheet : Component
{
    /// <summary>The point from which places below are counted, in shares of the rectangle and in the design.</summary>
    Vector2 Anchor { get; set; }

    Vector2 Origin { get; set; }

    /// <summary>Makes the object fill its canvas, and the measures below it those of the screen.</summary>
    public static void AsScreen(SceneObject root)
    {
        if (root.Transform.Parent != null)
            root.Rect.Stretch();
        root.Add<Sheet>(sheet => (sheet.Anchor, sheet.Origin) = (new(.5f, 1), new(Art.Vista.Column / 2, 0)));
    }

    /// <summary>Gives the object this size, and measures of its own below it.</summary>
    public static void AsPart(SceneObject root, float width, float height)
    {
        root.Rect.Size = new(width, height);
        root.Add<Sheet>(sheet => sheet.Anchor = new(0, 1));
    }

    /// <summary>Lays a rectangle to this place of the design, whatever it hangs on.</summary>
    public static void Lay(RectTransform rect, Place place)
    {
        var (anchor, origin) = Corner((RectTransform)rect.Parent!);
        rect.AnchorMin = rect.AnchorMax = anchor;
        rect.SizeDelta = new(place.Width, place.Height);
        var pivot = rect.Pivot;
        rect.AnchoredPosition = new(
            place.Left + place.Width * pivot.X - origin.X,
            origin.Y - (place.Top + place.Height * (1 - pivot.Y))
        );
    }

    /// <summary>A point of the rectangle of which the place in the design is known.</summary>
    static (Vector2 Anchor, Vector2 Origin) Corner(RectTransform rect)
    {
        if (rect.Object.Get<Sheet>() is { } sheet)
            return (sheet.Anchor, sheet.Origin);
        if (rect.Parent is RectTransform parent)
        {
            var (anchor, origin) = Corner(parent);
            if (rect is { AnchorMin: { X: 0, Y: 0 }, AnchorMax: { X: 1, Y: 1 } })
                return (anchor, origin + Down(rect.OffsetMin * (Vector2.One - anchor) + rect.OffsetMax * anchor));
            if (rect.AnchorMin == anchor && rect.AnchorMax == anchor)
                return (new(0, 1), origin + Down(new(rect.OffsetMin.X, rect.OffsetMax.Y)));
        }
        throw new InvalidOperationException(
            $"Nobody knows where '{rect.Object.Name}' lies in the design. Begin its template with {nameof(AsScreen)} or {nameof(AsPart)}."
        );
    }

    static Vector2 Down(Vector2 up) => new(up.X, -up.Y);
}
