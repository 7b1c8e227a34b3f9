namespace Code.Services.ApplicationFocusService;

/// <summary>Passes on what the window reports.</summary>
public sealed class ApplicationFocus : IApplicationFocusObserver
{
    readonly App _app = App.Current;

    public event Action<bool> ChangeApplicationFocus
    {
        add => _app.FocusChanged += value;
        remove => _app.FocusChanged -= value;
    }
}
