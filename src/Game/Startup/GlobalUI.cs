namespace Code.Bootstrap;

/// <summary>Where the windows lie that survive the scenes.</summary>
static class GlobalUI
{
    /// <summary>Above the windows of the scenes, below the curtain.</summary>
    const int Order = 950;

    public static readonly Template Root =
            new("start/windows", static root => root.Add<Canvas>(canvas => canvas.SortingOrder = Order), true),
        SafeArea = new("start/safe_area", static root => root.Rect.Stretch());
}
