namespace Code.UI.Look;

/// <summary>
/// Makes a button look pressed or switched off: its face, and the words and icons on it. It rises a little to meet the mouse;
/// pressed, it sinks and gets a little smaller. The button's own transform is left to others, and takes hits in its full size all
/// the time.
/// </summary>
public sealed class ButtonLook : Component
{
    const float PressedScale = .95f,
        HoveredScale = 1.04f,
        PressTime = .07f,
        HoverTime = .1f,
        ReleaseTime = .18f;

    Tween? _motion;
    Vector2 _rest;
    float _scale = 1;

    public Button Button = null!;

    public Image Face = null!;

    /// <summary>What lies on the face, and sinks with it.</summary>
    public RectTransform? Content;

    /// <summary>How far the face sinks.</summary>
    public float Sink;

    public Label? Label;

    public Image? Icon;

    /// <summary>Whether it looks switched off although it answers, by saying what must be done first.</summary>
    public bool IsLocked;

    /// <summary>How the words look in each state; without it they stay as they are.</summary>
    public Func<ArtState, (Art.Role Role, Colour Colour)>? Voice { get; set; }

    protected override void OnCreated() => _rest = Content?.AnchoredPosition ?? default;

    protected override void OnEnabled()
    {
        Button.StateChanged += Change;
        Show();
    }

    protected override void OnDisabled()
    {
        Button.StateChanged -= Change;
        _motion?.Complete();
    }

    void Change()
    {
        float scale =
            Button.State == ArtState.Pressed ? PressedScale
            : Button is { IsHovered: true, IsInteractable: true } ? HoveredScale
            : 1;
        if (scale != _scale)
        {
            var (time, ease) =
                scale == PressedScale ? (PressTime, Ease.Out)
                : _scale == PressedScale ? (ReleaseTime, Ease.Back)
                : (HoverTime, Ease.Out);
            _scale = scale;
            _motion?.Kill();
            _motion = Face.Transform.ScaleTo(scale, time).With(ease);
        }
        Show();
    }

    void Show()
    {
        var state = IsLocked ? ArtState.Disabled : Button.State;
        Face.State = state;
        if (Content != null)
            Content.AnchoredPosition = _rest - new Vector2(0, state == ArtState.Pressed ? Sink : 0);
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
