namespace Code.UI.Windows;

/// <summary>
/// Opens and closes windows. One is named by its number or by its template. It lies on the plain root, on the safe area, or where
/// the caller says; its parts are filled from the factory's container or a given one, and from the parameters.
/// </summary>
public interface IWindowFactory
{
    /// <summary>Raised when a window is there; <see cref="Window.None"/> for one without a number.</summary>
    event Action<Window> OnWindowCreated;

    event Action<Window> OnWindowClosed;

    /// <summary>How many windows of this factory are open. Clocks stand still while there are any.</summary>
    int ActiveWindowsCount { get; }

    Transform GetRoot();

    Transform GetSafeArea();

    SceneObject CreateWindow(IWindowReference reference, bool includeSafeArea, params object[] parameters);

    SceneObject CreateWindow(IWindowReference reference, Container container, bool includeSafeArea, params object[] parameters);

    SceneObject CreateWindow(IWindowReference reference, Transform root, params object[] parameters);

    SceneObject CreateWindow(Window window, bool includeSafeArea, params object[] parameters);

    SceneObject CreateWindow(Window window, Container container, bool includeSafeArea, params object[] parameters);

    SceneObject CreateWindow(Window window, Transform root, params object[] parameters);

    /// <summary>Gives a component of the window, or what its own container offers as a <typeparamref name="T"/>.</summary>
    T CreateWindow<T>(IWindowReference reference, bool includeSafeArea, params object[] parameters)
        where T : class;

    T CreateWindow<T>(IWindowReference reference, Transform root, params object[] parameters)
        where T : class;

    T CreateWindow<T>(Window window, bool includeSafeArea, params object[] parameters)
        where T : class;

    T CreateWindow<T>(Window window, Transform root, params object[] parameters)
        where T : class;

    /// <summary>Always on the plain root.</summary>
    T CreateWindow<T>(Window window, Container container, params object[] parameters)
        where T : class;

    void CloseWindow(SceneObject window);

    /// <summary>Makes room for a window that nothing may lie behind. Nobody gets an answer.</summary>
    void CloseAll();

    /// <summary>Closes the window for which this stands.</summary>
    void CloseWindow<T>(T window)
        where T : class;
}

/// <summary>The factory whose windows survive the scenes.</summary>
public interface IGlobalWindowFactory : IWindowFactory;

/// <summary>Names the template of a window.</summary>
public interface IWindowReference
{
    ContentReference GetKey();
}

/// <summary>A window that says itself when it is to be closed.</summary>
public interface IWindow
{
    event Action Close;
}

public sealed record AddressablesWindowReference(ContentReference Reference) : IWindowReference
{
    public ContentReference GetKey() => Reference;
}
