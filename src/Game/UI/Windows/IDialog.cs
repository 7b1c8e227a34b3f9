namespace Code.UI.Windows;

/// <summary>A window with a choice. It is closed before what follows from the choice is called.</summary>
public interface IDialog
{
    void SetAcceptCallback(Action? onAccept);

    void SetDenyCallback(Action? onClose);
}
