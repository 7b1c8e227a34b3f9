using System.Collections;

namespace Code.Services.Notifications;

/// <summary>
/// Invites players back: once, some days after the first start, and on the day after they have left their first level half
/// finished.
/// </summary>
public sealed class Notification(INotification sender, ICoroutineRunner runner, Prefs prefs) : IInitializable
{
    const string Title = "The Roamly";

    /// <summary>Of these one is drawn. They share a number, since only one of them is ever on its way.</summary>
    const int FirstLevelId = 1,
        FirstLevelTexts = 3;

    static readonly (int Id, string TextId, string Body)[] Messages =
    [
        (1, "push_1", "🕵️♀️ Oops! You missed some hidden objects in the last level! Come back and find them all!"),
        (
            1,
            "push_2",
            "🧐 Don't give up just yet! There are still hidden objects waiting to be found in the last level! Keep searching!"
        ),
        (
            1,
            "push_3",
            "🕵🔍 Almost there! You were so close to finding all the hidden objects in the last level! Go back and finish the job!"
        ),
        (2, "push_4", "🕵️♀️ Your investigative skills are needed! New hidden objects are waiting to be found!🔍"),
        (
            3,
            "push_5",
            "🕵️♀️ Are you the ultimate seeker? 🧐Time to prove it! Discover new mysteries and secrets in our latest update."
        ),
        (4, "push_6", "🚨 Get ready to flex your brain muscles! New challenges and objects have arrived!🔍"),
    ];

    public void Initialize()
    {
        if (AppHost.RemoteConfig.Get<bool>(Path.RemoteConfig.Keys.LocalPush) && prefs.GetDailyNotification())
            runner.StartCoroutine(FirstSetupNotification(), this);
    }

    public void SetupFirstLevel() => Send(Chance.Range(0, FirstLevelTexts), days: 1);

    public void CancelFirstLevel() => sender.CancelNotification(FirstLevelId);

    public string? GetLastNotificationId() => sender.GetLastNotificationId();

    IEnumerator FirstSetupNotification()
    {
        if (sender.RequestAuthorization() is { } request)
            yield return runner.StartCoroutine(request);
        Send(3, days: 3);
        Send(4, days: 7);
        Send(5, days: 14);
        prefs.SetDailyNotification(false);
    }

    void Send(int message, int days)
    {
        var (id, textId, body) = Messages[message];
        sender.SendNotification(Title, body, Time.Today.AddDays(days), id, textId);
    }
}
