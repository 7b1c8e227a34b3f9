namespace Code.UI.Element;

/// <summary>Tells above a locked tab when it opens, and fades away again.</summary>
public sealed class NavLockBarFacade : Component
{
    const float StartFade = .15f,
        WaitFade = 2.2f,
        DurationFade = .3f;

    const float Margin = 30;

    /// <summary>Where it stands above a tab at the left edge.</summary>
    public static readonly Place AtTheLeft = (0, 1584, 490, 136);

    public Label Name = null!;

    public Label Description = null!;

    public Image Bubble = null!;

    public CanvasGroup FadeGroup = null!;

    /// <param name="x">Where the button stands, in the design.</param>
    /// <returns>Ends when nothing is to be seen any more.</returns>
    public Tween Show(string name, string description, float x)
    {
        (Name.Text, Description.Text) = (name, description);
        float width = AtTheLeft.Width,
            left = Math.Clamp(x - width / 2, Margin, Art.Vista.Column - Margin - width);
        Bubble.Art = new Drawn(new Art.Tooltip((x - left) / width));
        Sheet.Lay(Bubble.Rect, AtTheLeft with { Left = left });
        return new Sequence()
            .Append(FadeGroup.FadeTo(1, StartFade).From(0))
            .Insert(StartFade + WaitFade, FadeGroup.FadeTo(0, DurationFade));
    }
}
