namespace Code.UI.Windows;

/// <inheritdoc cref="IDialog"/>
public sealed class Dialog(DialogFacade facade) : IDialog, IInitializable
{
    Action? _onAccept,
        _onDeny;

    public void Initialize()
    {
        if (facade.Accept != null)
            facade.Accept.Clicked += () => facade.PopUp.Close(_onAccept);
        if (facade.Close != null)
            facade.Close.Clicked += () => facade.PopUp.Close(_onDeny);
    }

    public void SetAcceptCallback(Action? onAccept) => _onAccept = onAccept;

    public void SetDenyCallback(Action? onClose) => _onDeny = onClose;
}
