namespace Code.Challenges;

/// <summary>Shows a challenge as it was authored: each visit begins with everything in its place.</summary>
public sealed class ChallengeCoreLoader(ChallengeRequest request, LevelPicture picture) : LoadedLevel(request, picture)
{
    protected override Task HideItems(CancellationToken ct)
    {
        All.AddRange(Instance.Items);
        Hidden.AddRange(Instance.Items);
        return Task.CompletedTask;
    }
}
