namespace Code.UI.Element;

/// <summary>Remembers what it has made, and says when something opens or closes that counts as a window.</summary>
public interface IElementFactoryWithTracker
{
    event Action OpenWindow;
    event Action CloseWindow;

    /// <summary>Gives what the element's own container offers as a <typeparamref name="T"/>.</summary>
    Task<T> InstantiateAsync<T>(
        Container container,
        ContentReference reference,
        Transform root,
        bool isWindow,
        CancellationToken token,
        params object[] parameters
    )
        where T : notnull;

    /// <summary>Removes an element. One that is gone already, or came from elsewhere, is left alone.</summary>
    void ReleaseAsset(SceneObject instance);
}

public sealed class ElementFactoryWithTracker(IElementFactory elementFactory) : IElementFactoryWithTracker
{
    readonly Dictionary<SceneObject, (IInstantiationOperation Operation, bool IsWindow)> _operations = [];

    public event Action? OpenWindow;
    public event Action? CloseWindow;

    public async Task<T> InstantiateAsync<T>(
        Container container,
        ContentReference reference,
        Transform root,
        bool isWindow,
        CancellationToken token,
        params object[] parameters
    )
        where T : notnull
    {
        var operation = elementFactory.InstantiateAsync(container, reference, root, token, parameters);
        try
        {
            await operation.WaitForCompletionAsync(token);
            token.ThrowIfCancellationRequested();
        }
        catch
        {
            // Nobody else knows of a copy that came too late.
            operation.Dispose();
            throw;
        }
        var instance = operation.Result!;
        _operations.Add(instance, (operation, isWindow));
        if (isWindow)
            OpenWindow?.Invoke();
        return instance.Get<TemplateContext>() is { } context
            ? context.Container.Resolve<T>()
            : throw new InvalidOperationException($"'{reference.Key}' has no container of its own.");
    }

    public void ReleaseAsset(SceneObject instance)
    {
        if (!_operations.Remove(instance, out var made))
            return;
        instance.Get<TemplateContext>()?.Container.UnbindAll();
        made.Operation.Dispose();
        if (made.IsWindow)
            CloseWindow?.Invoke();
    }
}
