namespace Code.UI.Look;

/// <summary>Makes a button look pressed or switched off: its face, and the words and icons on it.</summary>
public sealed class ButtonLook : Component
{
    public Button Button { get; set; } = null!;

    public ArtImage Face { get; set; } = null!;

    /// <summary>What lies on the face, and sinks with it.</summary>
    public RectTransform Content { get; set; } = null!;

    /// <summary>How far the face sinks.</summary>
    public float Sink { get; set; }

    public Label? Label { get; set; }

    public ArtImage? Icon { get; set; }

    /// <summary>How the words look in each state; without it they stay as they are.</summary>
    public Func<ArtState, (Art.Role Role, Colour Colour)>? Voice { get; set; }

    protected override void OnEnabled()
    {
        Button.StateChanged += Show;
        Show();
    }

    protected override void OnDisabled() => Button.StateChanged -= Show;

    void Show()
    {
        var state = Button.State;
        Face.State = state;
        Content.AnchoredPosition = new(0, state == ArtState.Pressed ? -Sink : 0);
        if (Icon != null)
            Icon.State = state;
        if (Label != null && Voice != null)
        {
            var (role, colour) = Voice(state);
            Label.Font = ((RoleFont)Label.Font!) with { Role = role };
            Label.Colour = colour;
        }
    }
}
