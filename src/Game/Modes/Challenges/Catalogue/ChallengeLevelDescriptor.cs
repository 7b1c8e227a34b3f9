namespace Code.Challenges;

/// <summary>One challenge level, as authored.</summary>
public sealed record ChallengeLevelDescriptor : ILevelDescriptor
{
    /// <summary>Names this level; order lists use it.</summary>
    public string UID = "";

    /// <summary>Names a family of similar levels, which share their progress.</summary>
    public string ID = "";

    public ContentReference? Preview,
        Level;

    public int ItemsCount;
    public Difficulty Difficulty;

    public string GetUID() => UID;

    public IEnumerable<ContentReference> GetContentReferences(LevelQuality quality) =>
        new[] { Level, Preview }.Where(reference => !reference.IsNullOrEmpty())!;

    public static ChallengeLevelDescriptor From(ChallengeEntry entry) =>
        new()
        {
            UID = entry.ID,
            ID = entry.ID,
            Preview = new(entry.Preview),
            Level = new(entry.Level),
            ItemsCount = entry.ItemsCount,
            Difficulty = Enum.Parse<Difficulty>(entry.Difficulty),
        };
}
