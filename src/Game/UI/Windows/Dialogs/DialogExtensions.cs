namespace Code.UI.Windows;

public static class DialogExtensions
{
    /// <summary>What follows is left out if nobody wants it any more by the time of the answer. The dialog closes anyway.</summary>
    public static void SetAcceptCallback(this IDialog dialog, Action? action, CancellationToken token) =>
        dialog.SetAcceptCallback(Unless(token, action));

    /// <inheritdoc cref="SetAcceptCallback"/>
    public static void SetDenyCallback(this IDialog dialog, Action? action, CancellationToken token) =>
        dialog.SetDenyCallback(Unless(token, action));

    static Action Unless(CancellationToken token, Action? action) =>
        () =>
        {
            if (!token.IsCancellationRequested)
                action?.Invoke();
        };
}
