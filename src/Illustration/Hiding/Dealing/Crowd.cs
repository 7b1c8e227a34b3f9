namespace Roamly.Illustration;

/// <summary>Counts what lies where already, and who holds it: wherever a player looks, there is something to find.</summary>
sealed class Crowd
{
    const int Field = 512,
        Columns = Stage.Width / Field,
        Fields = Columns * Stage.Height / Field,
        Regions = Fields / 4;

    readonly int[] fields = new int[Fields],
        regions = new int[Regions],
        holders = new int[Enum.GetValues<Holder>().Length];

    public Crowd(IEnumerable<HiddenItem> items)
    {
        foreach (var item in items)
        {
            fields[FieldOf(item.Spot.Foot)]++;
            regions[RegionOf(item.Spot.Foot)]++;
            if (item.Spot.Holder != Holder.None)
                holders[(int)item.Spot.Holder]++;
        }
    }

    public static int FieldOf(SKPoint foot) => (int)(foot.Y / Field) * Columns + (int)(foot.X / Field);

    /// <summary>About what a player sees at once.</summary>
    static int RegionOf(SKPoint foot) => (int)(foot.Y / (2 * Field)) * Columns / 2 + (int)(foot.X / (2 * Field));

    public float At(HidingSpot spot) =>
        fields[FieldOf(spot.Foot)] * .24f + regions[RegionOf(spot.Foot)] * .12f + holders[(int)spot.Holder] * .2f;
}
