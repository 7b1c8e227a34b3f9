namespace Code.UI.Element;

public sealed class ElementFactory(Container container, IAddressablesService addressables) : IElementFactory
{
    public IInstantiationOperation InstantiateAsync(
        ContentReference reference,
        Transform root,
        CancellationToken token,
        params object[] parameters
    ) => InstantiateAsync(container, reference, root, token, parameters);

    public IInstantiationOperation InstantiateAsync(
        Container container,
        ContentReference reference,
        Transform root,
        CancellationToken token,
        params object[] parameters
    )
    {
        var operation = addressables.InstantiateAsync(reference, root, token);
        operation.OnComplete += made =>
        {
            if (made.Result != null)
                Inject(container, made.Result, parameters);
        };
        return operation;
    }

    public IInstantiationOperation Instantiate(
        Container container,
        ContentReference reference,
        Transform root,
        params object[] parameters
    )
    {
        var operation = InstantiateAsync(container, reference, root, CancellationToken.None, parameters);
        operation.WaitForCompletion();
        return operation;
    }

    public IInstantiationOperation Instantiate(ContentReference reference, Transform root, params object[] parameters) =>
        Instantiate(container, reference, root, parameters);

    /// <summary>An element with a container of its own gets the parameters there, where its installers see them.</summary>
    static void Inject(Container container, SceneObject element, object[] parameters)
    {
        if (parameters.Length > 0)
        {
            if (element.Get<TemplateContext>() is { } context)
                context.Installing += own => Bind(own, parameters);
            else
                Bind(container = container.CreateChild(), parameters);
        }
        container.InjectTree(element);
    }

    static void Bind(Container container, object[] parameters)
    {
        foreach (object parameter in parameters)
            container.Bind(parameter.GetType()).FromInstance(parameter);
    }
}
