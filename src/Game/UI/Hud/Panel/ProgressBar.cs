namespace Code.UI;

/// <summary>Counts the items that have landed in their cells.</summary>
public sealed class ProgressBar(IProgressBarFacade facade, ILevel level, IItemPickAnimation itemPickAnimation)
    : ILateInitializable,
        IDisposable
{
    int _current,
        _max;

    public void LateInitialize()
    {
        itemPickAnimation.Complete += OnLanded;
        _max = level.GetAllItem().Count;
        _current = _max - level.GetHiddenItems().Count;
        Show();
    }

    public void Dispose() => itemPickAnimation.Complete -= OnLanded;

    void OnLanded(IPickableItem item)
    {
        _current++;
        Show();
    }

    void Show()
    {
        facade.UpdateText(_current, _max);
        facade.UpdateProgressBar(_current, _max);
    }
}
