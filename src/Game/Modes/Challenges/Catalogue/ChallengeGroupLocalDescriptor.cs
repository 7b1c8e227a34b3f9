namespace Code.Challenges;

/// <summary>A group of challenge levels, as authored. The configuration says whether and how it is offered.</summary>
public sealed record ChallengeGroupLocalDescriptor : IUniquelyIdentifiable
{
    public string ID = "";
    public ContentReference? Preview;

    /// <summary>A text's identifier, or the title itself.</summary>
    public string Title = "";

    public ContentReference[] ItemIcons = [];
    public List<ChallengeLevelDescriptor> Levels = [];

    public string GetUID() => ID;

    public static ChallengeGroupLocalDescriptor From(ChallengeGroupEntry entry) =>
        new()
        {
            ID = entry.ID,
            Title = entry.Title,
            Preview = new(entry.Preview),
            ItemIcons = [.. entry.Icons.Select(key => new ContentReference(key))],
            Levels = [.. entry.Levels.Select(ChallengeLevelDescriptor.From)],
        };
}
