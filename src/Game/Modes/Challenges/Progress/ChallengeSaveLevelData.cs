namespace Code.Challenges;

/// <summary>Saves a challenge when it is won. Whoever leaves it before begins anew the next time.</summary>
public sealed class ChallengeSaveLevelData(ChallengeRequest request, IChallengeProgress progress) : ISaveProgress
{
    public void SaveItem(IPickableItem item) { }

    public void SaveLevel()
    {
        progress.MarkComplete(request.ID);
        progress.SaveProgress();
    }
}
