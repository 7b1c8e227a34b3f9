using System.Collections;

namespace Code.Services.Notifications;

/// <summary>Shows messages of the game while it does not run.</summary>
public interface INotification
{
    /// <summary>A routine that ends when the player has answered whether he wants them.</summary>
    IEnumerator? RequestAuthorization();

    void SendNotification(string title, string body, DateTime fireTime, int id, string textId);

    void CancelNotification(int id);

    string? GetLastNotificationId();
}

/// <summary>There is nobody who could show them.</summary>
public sealed class DummyNotification : INotification
{
    public IEnumerator? RequestAuthorization() => null;

    public void SendNotification(string title, string body, DateTime fireTime, int id, string textId) { }

    public void CancelNotification(int id) { }

    public string? GetLastNotificationId() => null;
}
