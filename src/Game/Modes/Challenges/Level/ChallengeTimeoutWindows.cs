namespace Code.Challenges;

/// <summary>The time of a challenge is up: a bar shows how far the player has come.</summary>
static class ChallengeTimeoutWindows
{
    /// <summary>So few things are missing that it is worth saying.</summary>
    const int Few = 4;

    public static readonly Template Offer = Make("windows/challenge_time_out", own: false),
        OfferForTimer = Make("windows/challenge_time_out_timer", own: true);

    static Template Make(string key, bool own) =>
        new(key, root => TimeWindows.TimeOut(root, Art.Palette.Plum, own, Few).AddBar((170, 1112, 740, 56)));
}
