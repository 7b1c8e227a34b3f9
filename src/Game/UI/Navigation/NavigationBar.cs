using Code.Airplane;

namespace Code.UI.Element;

/// <summary>The buttons of the tabs, on the counter along the lower edge of the home screen.</summary>
public sealed class NavigationBar : Component
{
    /// <summary>The upper edge of the counter.</summary>
    const float Top = 1712;

    NavigationButton? _selected;

    public IReadOnlyList<NavigationButton> Buttons { get; private set; } = [];

    public string? SelectedID => _selected?.Tab.ID;

    public NavigationButton? GetButton(string id) => Buttons.FirstOrDefault(button => button.Tab.ID == id);

    public void Remove(string id)
    {
        GetButton(id)?.Object.IsActive = false;
        Buttons = [.. Buttons.Where(button => button.Tab.ID != id)];
    }

    /// <summary>False if the tab is chosen already, or locked.</summary>
    public bool Select(string id)
    {
        if (id == SelectedID || GetButton(id) is not { } button || !button.Select())
            return false;
        _selected?.Deselect();
        _selected = button;
        return true;
    }

    /// <summary>With a single tab there is nothing to choose: the counter stands without buttons.</summary>
    public static NavigationBar Build(SceneObject on, IReadOnlyList<NavigationTab> tabs, Daylight daylight)
    {
        bool isBare = tabs.Count < 2,
            isFlat = AppHost.RemoteConfig.Get<string>(Path.RemoteConfig.Keys.NavBarVersion) == Path.RemoteConfig.NavBarType.Flat;
        var counter = on.Scenery(vista =>
            [
                new(new Art.Counter { Bare = isBare }, vista.Band(Top, Screen.Height)),
                .. vista.Wide ? Art.CounterGoods.At(Top) : [],
            ]
        );
        // There is a lamp over the tabs, so that the counter gets only half of the night.
        counter.Light = layer => layer.Drawing is Art.Counter ? Colour.Lerp(Colour.White, daylight.Light, .5f) : daylight.Light;
        daylight.Follow(counter);
        var row = on.Layer("Tabs");
        row.IsActive = !isBare;
        // Six tabs stand a little closer than five.
        float pitch = MathF.Min(NavigationButton.Widest, Art.Vista.Column / Math.Max(1, tabs.Count)),
            first = Art.Vista.Column / 2 - (tabs.Count - 1) * pitch / 2;
        return on.Add<NavigationBar>(bar =>
            bar.Buttons = [.. tabs.Select((tab, i) => NavigationButton.Build(row, tab, first + i * pitch, pitch, isFlat))]
        );
    }
}
