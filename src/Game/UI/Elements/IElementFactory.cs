namespace Code.UI.Element;

/// <summary>
/// Makes parts of the interface that are no windows. The caller owns the operation: disposing it removes the part.
/// </summary>
public interface IElementFactory
{
    IInstantiationOperation InstantiateAsync(
        ContentReference reference,
        Transform root,
        CancellationToken token,
        params object[] parameters
    );

    IInstantiationOperation InstantiateAsync(
        Container container,
        ContentReference reference,
        Transform root,
        CancellationToken token,
        params object[] parameters
    );

    /// <summary>It is there when this returns.</summary>
    IInstantiationOperation Instantiate(
        Container container,
        ContentReference reference,
        Transform root,
        params object[] parameters
    );

    IInstantiationOperation Instantiate(ContentReference reference, Transform root, params object[] parameters);
}
