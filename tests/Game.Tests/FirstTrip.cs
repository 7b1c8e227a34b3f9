namespace Code.Tests;

/// <summary>
/// What is saved for a player who has learned the game in its first picture. Without it the game does not begin at home: every
/// test that expects the home screen takes this trip first.
/// </summary>
static class FirstTrip
{
    public static void Take()
    {
        var prefs = new Prefs(new());
        prefs.CompleteCollectTutor();
        prefs.MarkAsCompleteAllTutor();
    }
}
