namespace Code.UI.Windows;

public static class DialogExtensions
{
    /// <summary>Asks over everything, whatever scene is there.</summary>
    /// <param name="container">Fills the dialog: that of all scenes knows less.</param>
    public static IDialog Ask(this IGlobalWindowFactory windows, Template dialog, Container container) =>
        windows
            .CreateWindow(new AddressablesWindowReference(new(dialog.Key)), container, includeSafeArea: false)
            .Get<TemplateContext>()!
            .Container.Resolve<IDialog>();

    /// <summary>
    /// What follows is left out if nobody wants it any more by the time of the answer. The dialog closes anyway.
    /// </summary>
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
