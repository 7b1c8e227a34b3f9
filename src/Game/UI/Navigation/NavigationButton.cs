namespace Code.UI.Element;

/// <summary>A tab in the bar. The open one stands on a coloured tile, a locked one shows a padlock.</summary>
public sealed class NavigationButton : Component
{
    public const float Widest = 216;

    const float IconSize = 92;

    static readonly Colour Pale = Colour.Lerp(Art.Palette.InkSoft, Art.Palette.Paper, .25f);

    /// <summary>Raised with the tab, also when it is locked.</summary>
    public event Action<string>? OnClicked;

    public NavigationTab Tab { get; private set; } = null!;

    /// <summary>Its middle, in the design.</summary>
    public float X { get; private set; }

    /// <summary>Whether it can be opened.</summary>
    public INavButtonState State { get; private set; } = new ActiveState();

    public ITransitionsController Transitions { get; private set; } = null!;

    /// <summary>To be seen while there is something to do on the tab.</summary>
    public SceneObject Notification { get; private set; } = null!;

    SceneObject Icon { get; set; } = null!;
    SceneObject Lock { get; set; } = null!;
    Label Label { get; set; } = null!;

    /// <summary>A state of the same kind changes nothing: what was said first holds.</summary>
    public void SetState(INavButtonState state)
    {
        if (state.GetType() == State.GetType())
            return;
        State = state;
        Icon.IsActive = !state.HasPadlock;
        Lock.IsActive = state.HasPadlock;
        Label.Colour = state.HasPadlock ? Pale : Art.Palette.InkSoft;
    }

    /// <returns>Whether it may open.</returns>
    public bool Select() => State.Select(this);

    public void Deselect() => Transitions.PlayAsync(Data.Path.UI.Transitions.Default).Forget();

    internal static NavigationButton Build(SceneObject row, NavigationTab tab, float x, float width, bool isFlat)
    {
        var button = row.Button((x - width / 2, 1712, width, 208));
        button.Clicked += button.Object.Add<SoundOnClick>(static sound => sound.Clip = new("sounds/tab")).PlaySound;
        var quiet = button.Object.Layer("Quiet");
        return button.Object.Add<NavigationButton>(made =>
        {
            (made.Tab, made.X) = (tab, x);
            made.Transitions = isFlat ? Strip(button.Object, quiet, tab, x, width) : Tile(button.Object, quiet, tab, x, width);
            made.Icon = quiet.Image(tab.Icon, x, 1788, IconSize).Object;
            made.Lock = quiet.Image(Art.Icons.Lock, x, 1790, 74).Object;
            made.Lock.IsActive = false;
            made.Notification = quiet.Badge(Place.Around(x + 58, 1752, 52, 52), Words.Plain("!")).Transform.Parent!.Object;
            made.Notification.IsActive = false;
            made.Label = quiet.Label(tab.Name, x, 1864, 31, Art.Role.Bold, Art.Palette.InkSoft, room: MathF.Min(194, width - 14));
            button.Clicked += () => made.OnClicked?.Invoke(tab.ID);
        });
    }

    /// <summary>Chosen, it rises like a bubble.</summary>
    static TabTransitions Tile(SceneObject button, SceneObject quiet, NavigationTab tab, float x, float width)
    {
        const float bigIcon = 124;
        float tile = MathF.Min(194, width - 8);
        var chosen = button.Layer("Chosen");
        chosen.Image(tab.Tile, Place.Around(x, 1778, tile, 200));
        chosen.Label(tab.Name, x, 1846, LettersIn(width), Art.Role.OutlineMedium, room: MathF.Min(160, tile - 28));
        return Move(button, quiet, chosen, chosen.Image(tab.Icon, x, 1754, bigIcon), rise: 34, IconSize / bigIcon);
    }

    /// <summary>Chosen, it is level with the others on a coloured strip, which covers the edge of the counter's paper.</summary>
    static TabTransitions Strip(SceneObject button, SceneObject quiet, NavigationTab tab, float x, float width)
    {
        const float bigIcon = 100,
            edge = 21;
        float left = x - width / 2,
            right = x + width / 2;
        left -= left < 1 ? edge : 0;
        right += right > Art.Vista.Column - 1 ? edge : 0;
        var chosen = button.Layer("Chosen");
        chosen.Image(new Art.FlatTab(tab.Tile.Face), (left, 1732, right - left, Screen.Height - 1732));
        chosen.Label(tab.Name, x, 1866, LettersIn(width), Art.Role.OutlineMedium, room: MathF.Min(160, width - 36));
        return Move(button, quiet, chosen, chosen.Image(tab.Icon, x, 1790, bigIcon), rise: 0, IconSize / bigIcon);
    }

    /// <summary>In a row of many tabs the names of all are a little smaller, rather than only the long ones.</summary>
    static float LettersIn(float width) => width < Widest ? 28 : 36;

    static TabTransitions Move(SceneObject button, SceneObject quiet, SceneObject chosen, Image icon, float rise, float smallIcon)
    {
        chosen.IsActive = false;
        return button.Add<TabTransitions>(moves =>
        {
            (moves.Quiet, moves.Chosen, moves.BigIcon) = (quiet, chosen.Rect, icon.Transform);
            (moves.Rise, moves.SmallIcon) = (rise, smallIcon);
        });
    }
}
