namespace Code.UI.Windows;

/// <summary>The switch that makes things larger. Others may switch them too.</summary>
public sealed class BigScaleToggle(IBigScale bigScale, Toggle view) : IInitializable, IDisposable
{
    public void Initialize()
    {
        view.IsOn = bigScale.IsActive;
        view.Changed += bigScale.SetActive;
        bigScale.OnStateChanged += Show;
    }

    public void Dispose() => bigScale.OnStateChanged -= Show;

    void Show(bool isActive) => view.IsOn = isActive;
}
