namespace Code.UI.Look;

/// <summary>The ribbon on a window, as wide as its words need in the player's language.</summary>
public sealed class TitleRibbon : Component, ILayoutFitter
{
    public Label Title = null!;

    public Place Window;

    public void Fit(Axis axis)
    {
        if (axis == Axis.Horizontal)
            Rect.Width = Art.Window.RibbonAt(Window, Title.Measure(axis).Preferred).Width;
    }
}
