namespace Code.UI.Windows;

public sealed class WindowFactory(
    Transform root,
    Transform safeArea,
    Container container,
    WindowsLibrary library,
    IAddressablesService addressables
) : IGlobalWindowFactory, IDisposable
{
    readonly List<CreatedWindowDescriptor> _windows = [];

    public event Action<Window>? OnWindowCreated;
    public event Action<Window>? OnWindowClosed;

    public int ActiveWindowsCount => _windows.Count;

    public Transform GetRoot() => root;

    public Transform GetSafeArea() => safeArea;

    public SceneObject CreateWindow(IWindowReference reference, bool includeSafeArea, params object[] parameters) =>
        Create(reference, null, RootFor(includeSafeArea), container, parameters).SceneObject;

    public SceneObject CreateWindow(
        IWindowReference reference,
        Container container,
        bool includeSafeArea,
        params object[] parameters
    ) => Create(reference, null, RootFor(includeSafeArea), container, parameters).SceneObject;

    public SceneObject CreateWindow(IWindowReference reference, Transform root, params object[] parameters) =>
        Create(reference, null, root, container, parameters).SceneObject;

    public SceneObject CreateWindow(Window window, bool includeSafeArea, params object[] parameters) =>
        Create(window, RootFor(includeSafeArea), container, parameters).SceneObject;

    public SceneObject CreateWindow(Window window, Container container, bool includeSafeArea, params object[] parameters) =>
        Create(window, RootFor(includeSafeArea), container, parameters).SceneObject;

    public SceneObject CreateWindow(Window window, Transform root, params object[] parameters) =>
        Create(window, root, container, parameters).SceneObject;

    public T CreateWindow<T>(IWindowReference reference, bool includeSafeArea, params object[] parameters)
        where T : class => FindExactWindow<T>(Create(reference, null, RootFor(includeSafeArea), container, parameters));

    public T CreateWindow<T>(IWindowReference reference, Transform root, params object[] parameters)
        where T : class => FindExactWindow<T>(Create(reference, null, root, container, parameters));

    public T CreateWindow<T>(Window window, bool includeSafeArea, params object[] parameters)
        where T : class => FindExactWindow<T>(Create(window, RootFor(includeSafeArea), container, parameters));

    public T CreateWindow<T>(Window window, Transform root, params object[] parameters)
        where T : class => FindExactWindow<T>(Create(window, root, container, parameters));

    public T CreateWindow<T>(Window window, Container container, params object[] parameters)
        where T : class => FindExactWindow<T>(Create(window, root, container, parameters));

    public void CloseWindow(SceneObject window) => Close(_windows.Find(open => open.SceneObject == window), $"'{window.Name}'");

    public void CloseAll()
    {
        while (_windows.Count > 0)
            Close(_windows[^1], "");
    }

    public void CloseWindow<T>(T window)
        where T : class => Close(_windows.Find(open => open.Window == (object)window), $"of type '{typeof(T).Name}'");

    /// <summary>Closes the oldest open window of this number.</summary>
    public void CloseWindow(Window window) => Close(_windows.Find(open => open.WindowType == window), $"'{window}'");

    public void Dispose()
    {
        foreach (var window in _windows)
            Release(window);
        _windows.Clear();
    }

    Transform RootFor(bool includeSafeArea) => includeSafeArea ? safeArea : root;

    CreatedWindowDescriptor Create(Window window, Transform parent, Container from, object[] parameters) =>
        Create(library.GetWindowProvider(window), window, parent, from, parameters);

    CreatedWindowDescriptor Create(
        IWindowReference reference,
        Window? type,
        Transform parent,
        Container from,
        object[] parameters
    )
    {
        var operation = addressables.InstantiateAsync(reference.GetKey(), parent, CancellationToken.None);
        operation.WaitForCompletion();
        if (operation.Result == null)
        {
            var reason = operation.Exception;
            operation.Dispose();
            throw new InvalidOperationException($"The window '{reference.GetKey().Key}' could not be created.", reason);
        }
        var window = new CreatedWindowDescriptor(operation, type);
        _windows.Add(window);
        window.SceneObject.SetLayerBelow(Layers.UI);
        try
        {
            Fill(window.SceneObject, from, parameters);
        }
        catch
        {
            // Half a window could not even be closed.
            Release(window);
            _windows.Remove(window);
            throw;
        }
        OnWindowCreated?.Invoke(type ?? Window.None);
        return window;
    }

    /// <summary>Every part of the window that asks for a factory gets the one that has opened it.</summary>
    void Fill(SceneObject window, Container from, object[] parameters)
    {
        var own = from.CreateChild();
        own.Rebind<IWindowFactory>().FromInstance(this);
        own.Rebind<WindowFactory>().FromInstance(this);
        foreach (object parameter in parameters)
            own.Bind(parameter.GetType()).FromInstance(parameter);
        own.InjectTree(window);
    }

    static T FindExactWindow<T>(CreatedWindowDescriptor window)
        where T : class
    {
        var found = typeof(Component).IsAssignableFrom(typeof(T))
            ? window.SceneObject.GetBelow<T>()
            : window.SceneObject.Get<TemplateContext>()?.Container.TryResolve<T>();
        if (found == null)
            throw new InvalidOperationException(
                $"Failed to find window of type '{typeof(T).Name}' on game object '{window.SceneObject.Name}'"
            );
        window.Window = found;
        return found;
    }

    void Close(CreatedWindowDescriptor? window, string name)
    {
        if (window == null)
            throw new InvalidOperationException($"Failed to close window {name}");
        Release(window);
        _windows.Remove(window);
        OnWindowClosed?.Invoke(window.WindowType ?? Window.None);
    }

    static void Release(CreatedWindowDescriptor window)
    {
        if (window.SceneObject.Exists())
            window.SceneObject.Get<TemplateContext>()?.Container.UnbindAll();
        window.Operation.Dispose();
    }
}
