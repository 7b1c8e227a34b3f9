namespace Code.Challenges;

/// <summary>Tells a scene about the challenge that is played. It is called like its group.</summary>
public sealed class PlayedChallenge(ChallengeRequest request, ChallengeConfig config, ILocalization texts) : IGameConfig
{
    public string GetId() => request.ID;

    public string GetName() => request.Group.GetTitle(texts);

    public int GetLevelIter(string uid) => config.GetLevelIter(uid);
}
