namespace Code.Difference;

/// <summary>One level with differences, as authored.</summary>
public sealed record DifferenceLevelDescriptor : ILevelDescriptor
{
    /// <summary>Names this version of the level.</summary>
    public string UID = "";

    /// <summary>Names the level across its versions.</summary>
    public string ID = "";

    /// <summary>The text key of its name.</summary>
    public string DisplayedName = "";

    public ContentReference? Preview,
        Level;

    /// <summary>How many differences there are.</summary>
    public int ItemsCount;

    public static DifferenceLevelDescriptor From(DifferenceLevelEntry entry) =>
        new()
        {
            UID = entry.ID,
            ID = entry.ID,
            DisplayedName = entry.DisplayedName,
            Preview = new(entry.Preview),
            Level = new(entry.Level),
            ItemsCount = entry.ItemsCount,
        };

    public string GetUID() => UID;

    /// <summary>There is one quality.</summary>
    public IEnumerable<ContentReference> GetContentReferences(LevelQuality quality) =>
        new[] { Level, Preview }.Where(reference => !reference.IsNullOrEmpty())!;
}
