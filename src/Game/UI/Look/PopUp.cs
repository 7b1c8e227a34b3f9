using Code.UI.Windows;

namespace Code.UI.Look;

/// <summary>A window over dusk. It comes up when it appears, and leaves before it is closed.</summary>
public sealed class PopUp : Component
{
    const float DuskTime = .2f,
        LeaveTime = .16f;

    IWindowFactory _factory = null!;
    bool _isLeaving;

    public CanvasGroup Dusk = null!;
    public WindowLook Window = null!;

    /// <summary>Lets it go. What follows is called when it has been closed; a second call does nothing.</summary>
    public void Close(Action? then = null)
    {
        if (_isLeaving)
            return;
        _isLeaving = true;
        Dusk.FadeTo(0, LeaveTime);
        Window
            .Leave()
            .Then(() =>
            {
                _factory.CloseWindow(Object);
                then?.Invoke();
            });
    }

    protected override void OnEnabled()
    {
        Dusk.FadeTo(1, DuskTime).From(0);
        Window.Open();
    }

    void Construct(IWindowFactory factory) => _factory = factory;
}
