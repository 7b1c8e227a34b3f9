namespace Code.UI.Element;

/// <summary>Shows a panel beside each item that is found. All of them stay until the player presses anywhere.</summary>
public class InfoPanel(IItems items, IScrollBar scrollBar, Camera camera, InfoPanel.Settings settings)
    : IInfoPanelController,
        ILateInitializable,
        ITickable,
        IDisposable
{
    readonly List<InfoPanelFacade> _panels = [];

    /// <summary>How many of them have been there longer than this frame.</summary>
    int _seen;

    public void LateInitialize() => Enable();

    public virtual void Enable() => items.Refresh += PickItem;

    public virtual void Disable() => items.Refresh -= PickItem;

    public void Dispose() => Disable();

    public void Tick()
    {
        foreach (var panel in _panels)
            Fit(panel);
        if (IsPressed())
        {
            // The shortest clicks find something in the very frame of the press.
            foreach (var panel in _panels.Take(_seen))
                panel.Group.FadeTo(0, settings.FadeDuration).Then(panel.Object.Destroy);
            _panels.RemoveRange(0, _seen);
        }
        _seen = _panels.Count;
    }

    /// <summary>Shows a panel beside an item that was found.</summary>
    public void PickItem(IPickableItem item)
    {
        var place = item.Icon.Bounds.Centre with { Z = 0 };
        var panel = settings.Template.Create(place, Quaternion.Identity).Get<InfoPanelFacade>()!;
        Fit(panel);
        var onScreen = camera.WorldToScreen(place);
        panel.Place(new(onScreen.X, onScreen.Y), settings.Covered);
        _panels.ForEach(panel.MakeRoom);
        panel.Show(FindPanelPreviewImage(item), items.Instance[item.Type]);
        panel.Group.FadeTo(1, settings.FadeDuration).From(0);
        _panels.Add(panel);
    }

    protected virtual Sprite? FindPanelPreviewImage(IPickableItem item) => scrollBar.Items[item.Type].GetItemImage().Sprite;

    static bool IsPressed()
    {
        var events = App.Current.Input.PointerEvents;
        for (int i = 0; i < events.Count; i++)
            if (events[i].Change == PointerChange.Pressed)
                return true;
        return false;
    }

    /// <summary>It is measured in units of the screen, so that it has the same size at every zoom.</summary>
    void Fit(InfoPanelFacade panel) => panel.Transform.LocalScale = new(2 * camera.OrthographicSize / camera.ScreenHeight);

    public sealed class Settings
    {
        public Template Template = InfoPanelFacade.Template;
        public float FadeDuration = .2f;

        /// <summary>How far down panel and buttons at the top reach.</summary>
        public float Covered = 256;
    }
}
