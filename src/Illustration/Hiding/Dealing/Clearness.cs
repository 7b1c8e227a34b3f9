namespace Roamly.Illustration;

/// <summary>Tells whether whatever the game puts on a spot can be made out there, of any kind.</summary>
static class Clearness
{
    /// <summary>What changes less of the picture is hard to see, or lost. A pane takes away so much of it.</summary>
    const float Faint = 100,
        Lost = 45,
        Pane = .75f;

    /// <summary>The part of all kinds that may be faint: some always have the colours of what is behind them.</summary>
    const float MostFaint = .03f;

    /// <summary>In a darker room whatever is dark itself is lost.</summary>
    const float Dim = 96;

    /// <param name="small">The picture in the size of silhouettes.</param>
    public static bool IsEnough(HidingSpot spot, SKBitmap small)
    {
        if (spot.Holder == Holder.Window && LightBehind(spot, small) < Dim)
            return false;
        int faint = 0;
        foreach (var look in ItemLook.All)
        {
            float change = ChangeAt(look, spot, small);
            if (change < Lost || change < Faint && ++faint > MostFaint * ItemLook.All.Count)
                return false;
        }
        return true;
    }

    /// <summary>The same for one kind.</summary>
    public static bool IsClear(ItemLook look, HidingSpot spot, SKBitmap small, bool isGrey) =>
        ChangeAt(look, spot, small, isGrey) >= Faint;

    /// <summary>The few kinds that are faint where all others are clear: a skateboard before grey steps.</summary>
    public static IReadOnlyList<ItemKind> FaintAt(HidingSpot spot, SKBitmap small) =>
        [.. Collections.Kinds.Where(kind => !IsClear(ItemLook.Of(kind), spot, small, isGrey: false))];

    static float ChangeAt(ItemLook look, HidingSpot spot, SKBitmap small, bool isGrey = false) =>
        look.ChangeAt(spot, small, isGrey, Faint / Pane) * (spot.Holder == Holder.Window ? Pane : 1);

    /// <summary>From 0 to 255, where the middle of a thing would be.</summary>
    static double LightBehind(HidingSpot spot, SKBitmap small)
    {
        int x = (int)spot.Foot.X / Silhouette.Cell,
            y = (int)spot.Foot.Y / Silhouette.Cell;
        var colours =
            from row in Enumerable.Range(y - 11, 8)
            from column in Enumerable.Range(x - 2, 5)
            select small.GetPixel(column, row);
        return colours.Average(colour => (colour.Red + colour.Green + colour.Blue) / 3.0);
    }
}
