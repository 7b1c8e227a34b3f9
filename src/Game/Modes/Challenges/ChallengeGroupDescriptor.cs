using Code.Services.Addressables;

namespace Code.Challenges;

/// <summary>A group of challenge levels in the order in which they are played.</summary>
public sealed record ChallengeGroupDescriptor
{
    public string ID = "";
    public ContentReference? Preview;

    /// <summary>A text's identifier, or the title itself.</summary>
    public string Title = "";

    public ContentReference[] ItemIcons = [];
    public IReadOnlyList<ChallengeLevelDescriptor> Levels = [];
}
