using SkiaSharp;

namespace Code.UI.Element;

/// <summary>
/// What holds the cells: a counter from edge to edge, or in a wide window a box with the picture beside it, as long as the cells
/// need.
/// </summary>
public sealed class Tray : Component
{
    /// <summary>Stars and shadows of cells may stick out above and below, but not at the sides.</summary>
    const float Reach = 400;

    /// <summary>What the box leaves free at both sides of the window.</summary>
    const float Aside = 60;

    public Image Counter = null!,
        Box = null!;

    public RectMask Mask = null!;
    public ScrollBarFacade Bar = null!;

    protected override void OnEnabled()
    {
        App.Current.Screen.Resized += Fit;
        Fit();
    }

    protected override void OnDisabled() => App.Current.Screen.Resized -= Fit;

    public void Fit()
    {
        bool isWide = Art.Vista.For(App.Current.Screen.Width, Screen.Height).Wide;
        Counter.Object.IsActive = !isWide;
        Box.Object.IsActive = isWide;
        SKRect box = Art.ItemBox.At(false),
            inside = new Art.ItemBox().Inside(box);
        float side = isWide ? inside.Left : 0,
            most = Math.Max(Art.Vista.Column, App.Current.Screen.Width - 2 * Aside);
        Mask.Inset = new(side, -Reach, side, -Reach);
        Mask.Rect.Width = isWide ? Math.Clamp(Bar.Wanted + 2 * side, Art.Vista.Column, most) : Art.Vista.Column;
        Box.Rect.Width = Mask.Rect.Width + box.Width - Art.Vista.Column;
        Bar.Spread();
    }
}
