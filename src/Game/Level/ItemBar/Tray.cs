namespace Code.UI.Element;

/// <summary>What holds the cells: a counter from edge to edge, or in a wide window a box with the picture beside it.</summary>
sealed class Tray : Component
{
    /// <summary>Stars and shadows of cells may stick out above and below, but not at the sides.</summary>
    const float Reach = 400;

    public Image Counter = null!,
        Box = null!;

    public RectMask Mask = null!;

    protected override void OnEnabled()
    {
        App.Current.Screen.Resized += Fit;
        Fit();
    }

    protected override void OnDisabled() => App.Current.Screen.Resized -= Fit;

    void Fit()
    {
        bool isWide = Art.Vista.For(App.Current.Screen.Width, Screen.Height).Wide;
        Counter.Object.IsActive = !isWide;
        Box.Object.IsActive = isWide;
        float side = isWide ? new Art.ItemBox().Inside(Art.ItemBox.At(false)).Left : 0;
        Mask.Inset = new(side, -Reach, side, -Reach);
    }
}
