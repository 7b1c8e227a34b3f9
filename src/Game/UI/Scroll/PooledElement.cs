namespace Code.UI.Scroll;

/// <summary>One of the few elements with which a scroll shows an endless sequence.</summary>
public sealed class PooledElement : Component
{
    IElement? _element;

    public IElement GetElement() => _element ??= Object.Get<IElement>()!;

    /// <summary>Comes behind all others.</summary>
    public void MoveForward(IElementData data, int iter)
    {
        GetElement().ChangeElement(data, iter);
        Transform.MoveToFront();
    }

    /// <summary>Comes before all others.</summary>
    public void MoveBackward(IElementData data, int iter)
    {
        GetElement().ChangeElement(data, iter);
        Transform.MoveToBack();
    }

    public void SetScale(float scale) => Transform.LocalScale = new(scale);
}
