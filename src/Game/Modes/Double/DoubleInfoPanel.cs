namespace Code.UI.Element;

/// <summary>Shows a panel beside the second thing of each pair.</summary>
public sealed class DoubleInfoPanel(IItems items, IScrollBar scrollBar, Camera camera, InfoPanel.Settings settings)
    : InfoPanel(items, scrollBar, camera, settings),
        IDoubleInfoPanel
{
    /// <summary>It is told of pairs, so it need not listen.</summary>
    public override void Enable() { }

    public override void Disable() { }
}

/// <summary>Hears which pairs are collected.</summary>
public interface IDoubleInfoPanel
{
    /// <param name="item">The thing that was tapped last.</param>
    void PickItem(IPickableItem item);
}
