namespace Code.Challenges;

/// <summary>What is saved of a challenge level.</summary>
public sealed class ChallengeProgressData
{
    /// <summary>The level's ID, or "error" if no such level is offered.</summary>
    public string ID = "";

    public bool Complete;

    /// <summary>Old saves have it; nobody needs it.</summary>
    public bool Played;

    /// <summary>Misses in all attempts.</summary>
    public int ErrorCount;
}
