using Code.Airplane;

namespace Code.Core;

/// <summary>Holds back the greeting windows until the animation of a won level has been shown.</summary>
public sealed class MenuOpenObserver(ICompleteAnimation completeAnimation, MetaConfig config) : IMenuOpenObserver, IMenuInitialize
{
    public event Action? Open;

    public void MenuInitialize()
    {
        if (config.IsCompleteAnimation())
            completeAnimation.Completed += () => Open?.Invoke();
        else
            Open?.Invoke();
    }
}
