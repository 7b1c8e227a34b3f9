namespace Code.Utility;

/// <summary>Numbers in the corner of the screen that developers can switch on.</summary>
static class Counters
{
    const int Order = 1150;

    public static readonly Template Frames = Of(
            "console/frames",
            260,
            static text => text.Object.Add<FPSCounter>().Counter = text
        ),
        Zoom = Of("console/zoom", 310, static text => text.Object.Add<ZoomCounter>().Counter = text),
        Rendering = Of("console/rendering", 360, static text => text.Object.Add<RenderingCounter>().Counter = text);

    /// <summary>Shows a counter, or takes it away.</summary>
    public static void Toggle(Template counter) => Show(counter, Find(counter) == null);

    public static void Show(Template counter, bool isWanted)
    {
        var shown = Find(counter);
        if (shown != null && !isWanted)
            shown.Destroy();
        else if (shown == null && isWanted)
            App.Current.World.Scenes.Keep(counter.Create());
    }

    static SceneObject? Find(Template counter) =>
        App.Current.World.Scenes.Persistent.Roots.FirstOrDefault(root => root.Name == counter.Key && root.Exists());

    static Template Of(string key, float y, Action<Label> count) =>
        new(
            key,
            root =>
            {
                root.Name = key;
                root.Add<Canvas>(canvas => canvas.SortingOrder = Order);
                Sheet.AsScreen(root);
                count(root.Label(Words.Plain(""), 24, y, 36, Art.Role.OutlineMedium, align: TextAlign.Left, room: 1000));
            },
            rectangle: true
        );
}
