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

    /// <summary>The title in the player's language, on one line.</summary>
    public string GetTitle(ILocalization texts) =>
        texts.GetLocalizedString(Title) is { Length: > 0 } title ? title.Replace('\n', ' ') : Title;

    /// <summary>What the tab shows of the group itself.</summary>
    public IEnumerable<ContentReference> GetContentReferences() =>
        Preview.IsNullOrEmpty() ? GetItemContentReferences() : GetItemContentReferences().Prepend(Preview!);

    public IEnumerable<ContentReference> GetItemContentReferences() => ItemIcons.Where(icon => !icon.IsNullOrEmpty());
}
