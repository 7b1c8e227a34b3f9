using System.Collections;
using Code.Services.Notifications;
using Roamly.Engine;

namespace Code.Tests;

public sealed class NotificationTests : IDisposable, INotification
{
    readonly HeadlessHost _host = new();
    readonly List<string> _sent = [];
    readonly Prefs _prefs = new(new());
    bool _isAllowed;

    public NotificationTests()
    {
        AppHost.InitializeAsync();
        _host.App.Clock.Today = static () => new(2026, 5, 1, 18, 30, 0);
    }

    public void Dispose() => _host.Dispose();

    [Fact]
    public void Players_are_invited_once_when_they_have_allowed_it()
    {
        Start(isEnabled: false);
        Assert.Empty(_sent);
        Start();
        Assert.Empty(_sent);
        _isAllowed = true;
        _host.Run(3);
        string[] expected = ["2 push_4 2026-05-04 18:30", "3 push_5 2026-05-08 18:30", "4 push_6 2026-05-15 18:30"];
        Assert.Equal(expected, _sent);
        Start();
        _host.Run(3);
        Assert.Equal(expected, _sent);
    }

    [Fact]
    public void An_unfinished_first_level_is_mentioned_until_that_is_taken_back()
    {
        var notification = Start(isEnabled: false);
        notification.SetupFirstLevel();
        notification.CancelFirstLevel();
        Assert.Matches("^1 push_[123] 2026-05-02 18:30$", _sent[0]);
        Assert.Equal("1 cancelled", _sent[1]);
    }

    Notification Start(bool isEnabled = true)
    {
        PelloqManager.Instance.Config.Record = new() { is_local_push_enabled = isEnabled ? 1 : 0 };
        var notification = new Notification(this, new SceneObject("runner").Add<CoroutineRunner>(), _prefs);
        notification.Initialize();
        return notification;
    }

    IEnumerator INotification.RequestAuthorization()
    {
        while (!_isAllowed)
            yield return null;
    }

    void INotification.SendNotification(string title, string body, DateTime fireTime, int id, string textId) =>
        _sent.Add($"{id} {textId} {fireTime:yyyy-MM-dd HH:mm}");

    void INotification.CancelNotification(int id) => _sent.Add($"{id} cancelled");

    string? INotification.GetLastNotificationId() => null;
}
