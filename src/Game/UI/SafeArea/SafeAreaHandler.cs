namespace Code.UI;

/// <summary>Keeps a rectangle that fills the screen within the safe area, on the edges that it is told.</summary>
public sealed class SafeAreaHandler(RectTransform facade, ISafeArea safeArea, ScreenEdge edges) : IInitializable, IDisposable
{
    public void Initialize()
    {
        safeArea.Change += Refresh;
        Refresh();
    }

    public void Dispose() => safeArea.Change -= Refresh;

    void Refresh()
    {
        var (screen, safe) = (App.Current.Screen.Size, safeArea.Bounds);
        facade.AnchorMin =
            new Vector2(Keeps(ScreenEdge.Left) ? safe.Min.X : 0, Keeps(ScreenEdge.Bottom) ? safe.Min.Y : 0) / screen;
        facade.AnchorMax =
            new Vector2(Keeps(ScreenEdge.Right) ? safe.Max.X : screen.X, Keeps(ScreenEdge.Top) ? safe.Max.Y : screen.Y) / screen;
    }

    bool Keeps(ScreenEdge edge) => (edges & edge) != 0;
}
