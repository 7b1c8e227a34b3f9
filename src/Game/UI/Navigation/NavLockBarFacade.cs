namespace Code.UI.Element;

/// <summary>Tells above a locked tab when it opens, and fades away again.</summary>
public sealed class NavLockBarFacade : Component
{
    const float StartFade = .15f,
        WaitFade = 2.2f,
        DurationFade = .3f;

    const float Width = 490,
        Height = 136,
        Top = 1584,
        Margin = 30;

    internal static readonly Template Template = new("windows/nav_lock", Build);

    public Label Name { get; set; } = null!;

    public Label Description { get; set; } = null!;

    public Image Bubble { get; set; } = null!;

    public CanvasGroup FadeGroup { get; set; } = null!;

    /// <param name="x">Where the button stands, in the design.</param>
    /// <returns>Ends when nothing is to be seen any more.</returns>
    public Tween Show(string name, string description, float x)
    {
        (Name.Text, Description.Text) = (name, description);
        float left = Math.Clamp(x - Width / 2, Margin, Art.Vista.Column - Margin - Width);
        Bubble.Art = new Drawn(new Art.Tooltip((x - left) / Width));
        Sheet.Lay(Bubble.Rect, (left, Top, Width, Height));
        return new Sequence()
            .Append(FadeGroup.FadeTo(1, StartFade).From(0))
            .Insert(StartFade + WaitFade, FadeGroup.FadeTo(0, DurationFade));
    }

    static void Build(SceneObject root)
    {
        Sheet.AsScreen(root);
        Place place = (0, Top, Width, Height);
        var bubble = root.Image(new Art.Tooltip(), place);
        bubble.Object.Image(Art.Icons.Lock, 64, place.MidY - 2, 78);
        root.Add<NavLockBarFacade>(tip =>
        {
            (tip.Bubble, tip.FadeGroup) = (bubble, root.Add<CanvasGroup>());
            tip.Name = bubble.Object.Label(Words.Plain(""), 290, place.MidY - 22, 40, room: 340);
            tip.Description = bubble.Object.Label(
                Words.Plain(""),
                290,
                place.MidY + 24,
                34,
                Art.Role.SemiBold,
                Art.Palette.InkSoft,
                room: 340
            );
        });
    }
}
