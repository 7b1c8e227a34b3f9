namespace Code.Utility;

/// <summary>Lets the closing clip of a window close it at its end.</summary>
public sealed class DestroyWindowOnComplete : Component
{
    IWindowFactory _window = null!;

    public void CloseWindow() => _window.CloseWindow(Object);

    void Construct(IWindowFactory window) => _window = window;
}
