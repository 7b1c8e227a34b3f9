namespace Roamly.Studio;

/// <summary>Everything that the guide shows, in the order in which a new player meets it.</summary>
static class GuideScreens
{
    public static readonly (string Name, Action<Board> Draw)[] All =
    [
        ("guide-01-find", board => FirstSteps.Find(board, fingers: false)),
        ("guide-02-find-fingers", board => FirstSteps.Find(board, fingers: true)),
        ("guide-03-step-back", board => FirstSteps.StepBack(board, fingers: false)),
        ("guide-04-step-back-fingers", board => FirstSteps.StepBack(board, fingers: true)),
        ("guide-05-tray", FirstSteps.Tray),
        ("guide-06-hearts", FirstSteps.Hearts),
        ("guide-07-time", FirstSteps.Time),
        ("guide-08-magnifier", FirstSteps.Hint),
        ("guide-09-ready", FirstSteps.Ready),
        ("guide-10-play", FirstSteps.Play),
        ("guide-11-daily", Greetings.Daily),
        ("guide-12-pairs-hello", Greetings.PairsHello),
        ("guide-13-pairs-first", Greetings.PairsFirst),
        ("guide-14-pairs-second", Greetings.PairsSecond),
        ("guide-15-pairs-praise", Greetings.PairsPraise),
        ("guide-16-grey-hello", Greetings.GreyHello),
        ("guide-17-grey-first", Greetings.GreyFirst),
        ("guide-18-grey-praise", Greetings.GreyPraise),
        ("guide-19-home-pairs", Greetings.PairsAtHome),
        ("guide-20-home-grey", Greetings.GreyAtHome),
        ("guide-21-home-passport", Greetings.Passport),
    ];
}
