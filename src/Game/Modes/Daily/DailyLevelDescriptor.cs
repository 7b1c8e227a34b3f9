namespace Code.Daily;

/// <summary>One level of the calendar, as authored.</summary>
public sealed record DailyLevelDescriptor : ILevelDescriptor
{
    /// <summary>Names this level; order lists use it.</summary>
    public string UID = "";

    /// <summary>Names it in the player's progress.</summary>
    public string ID = "";

    public ContentReference? Level;

    /// <summary>The one kind of thing that is hidden in it, and its picture.</summary>
    public string ItemName = "";
    public ContentReference? ItemSprite;

    public string GetUID() => UID;

    public IEnumerable<ContentReference> GetContentReferences(LevelQuality quality) =>
        new[] { Level, ItemSprite }.Where(reference => !reference.IsNullOrEmpty())!;
}
