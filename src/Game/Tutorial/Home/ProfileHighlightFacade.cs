namespace Code.Tutorial;

/// <summary>Points at the player's face until the passport opens.</summary>
public sealed class ProfileHighlightFacade : PointerFacade
{
    IWindowFactory? _windows;

    void Construct(IWindowFactory windows, ProfileIconFacade icon)
    {
        _windows = windows;
        Take(icon.Rect);
        Shine();
        Beside.Clicked += Close;
        windows.OnWindowCreated += OnWindowCreated;
    }

    protected override void OnDestroyed() => _windows?.OnWindowCreated -= OnWindowCreated;

    void OnWindowCreated(Window window)
    {
        if (window == Window.Passport)
            Close();
    }
}
