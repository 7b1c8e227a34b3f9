namespace Code.UI.Element;

/// <summary>A tab in the bar. The open one stands on a coloured tile, a locked one shows a padlock.</summary>
public sealed class NavigationButton : Component
{
    public const float Widest = 216;

    const float Rise = 34,
        RiseTime = .24f,
        IconSize = 92,
        BigIconSize = 124;

    static readonly Colour Pale = Colour.Lerp(Art.Palette.InkSoft, Art.Palette.Paper, .25f);

    Tween? _motion;

    /// <summary>Raised with the tab, also when it is locked.</summary>
    public event Action<string>? Clicked;

    public NavigationTab Tab { get; private set; } = null!;

    /// <summary>Its middle, in the design.</summary>
    public float X { get; private set; }

    /// <summary>After how many won levels it opens; nothing if it is open. What was said first holds.</summary>
    public int? LockLevel
    {
        get;
        set
        {
            field ??= value;
            Icon.IsActive = field == null;
            Lock.IsActive = field != null;
            Label.Colour = field == null ? Art.Palette.InkSoft : Pale;
        }
    }

    public bool IsSelected
    {
        get;
        set
        {
            field = value;
            _motion?.Complete();
            Quiet.IsActive = !value;
            Chosen.Object.IsActive = value;
            if (!value)
                return;
            var rest = Chosen.AnchoredPosition;
            _motion = new Sequence()
                .Join(Chosen.MoveAnchoredTo(rest, RiseTime).From(rest - new Vector2(0, Rise)).With(Ease.Back))
                .Join(BigIcon.ScaleTo(1, RiseTime).From(new Vector3(IconSize / BigIconSize)).With(Ease.Back));
        }
    }

    /// <summary>Whether there is something to do on it.</summary>
    public bool HasNews
    {
        get => News.IsActive;
        set => News.IsActive = value;
    }

    SceneObject News { get; set; } = null!;
    SceneObject Quiet { get; set; } = null!;
    SceneObject Icon { get; set; } = null!;
    SceneObject Lock { get; set; } = null!;
    Label Label { get; set; } = null!;
    RectTransform Chosen { get; set; } = null!;
    Transform BigIcon { get; set; } = null!;

    internal static NavigationButton Build(SceneObject row, NavigationTab tab, float x, float width)
    {
        float tile = MathF.Min(194, width - 8);
        var button = row.Button((x - width / 2, 1712, width, 208));
        button.Clicked += button.Object.Add<SoundOnClick>(static sound => sound.Clip = new("sounds/tab")).PlaySound;
        var quiet = button.Object.Layer("Quiet");
        var chosen = button.Object.Layer("Chosen");
        chosen.IsActive = false;
        chosen.Image(tab.Tile, Place.Around(x, 1778, tile, 200));
        chosen.Label(tab.Name, x, 1846, 36, Art.Role.OutlineMedium, room: MathF.Min(160, tile - 22));
        return button.Object.Add<NavigationButton>(made =>
        {
            (made.Tab, made.X, made.Quiet, made.Chosen) = (tab, x, quiet, chosen.Rect);
            made.Icon = quiet.Image(tab.Icon, x, 1788, IconSize).Object;
            made.Lock = quiet.Image(Art.Icons.Lock, x, 1790, 74).Object;
            made.Lock.IsActive = false;
            made.News = quiet.Badge(Place.Around(x + 58, 1752, 52, 52), Words.Plain("!")).Transform.Parent!.Object;
            made.HasNews = false;
            made.Label = quiet.Label(tab.Name, x, 1864, 31, Art.Role.Bold, Art.Palette.InkSoft, room: MathF.Min(194, width - 14));
            made.BigIcon = chosen.Image(tab.Icon, x, 1754, BigIconSize).Transform;
            button.Clicked += () => made.Clicked?.Invoke(tab.ID);
        });
    }
}
