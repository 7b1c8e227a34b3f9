namespace Code.Challenges.RemoteContent;

/// <summary>The parts of what the tab shows of a group.</summary>
[Flags]
public enum ChallengeGroupContent
{
    Preview = 1,
    All = 65535,
}

/// <summary>Knows the pictures of groups. The icons of its things always belong to them.</summary>
public sealed class ChallengeGroupsContentProvider : BaseRemoteContentProvider<ChallengeGroupDescriptor, ChallengeGroupContent>
{
    protected override IEnumerable<object> GetContentObjects(ChallengeGroupDescriptor group, ChallengeGroupContent kinds) =>
        kinds.HasFlag(ChallengeGroupContent.Preview) ? group.GetContentReferences() : group.GetItemContentReferences();
}
