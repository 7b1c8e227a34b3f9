namespace Code.UI.Look;

/// <summary>A window with its parts, and how it comes and goes.</summary>
public sealed class WindowLook : Component
{
    const float OpenTime = .32f,
        RibbonTime = .25f,
        CloseTime = .16f;

    Vector2 _rest;

    public Label Title { get; set; } = null!;

    /// <summary>None on a window that must be answered.</summary>
    public Button? Close { get; set; }

    /// <summary>Comes up from below while its ribbon drops into place.</summary>
    public Tween Open()
    {
        var ribbon = Title.Rect.Parent!;
        float hangs = ribbon.LocalPosition.Y;
        Group.Alpha = 1;
        return new Sequence()
            .Join(Transform.ScaleTo(1, OpenTime).From(new(.82f, .82f, 1)).With(Ease.Back))
            .Join(Rect.MoveAnchoredTo(_rest, OpenTime).From(_rest - new Vector2(0, 60)).With(Ease.Back))
            .Insert(.1f, ribbon.MoveLocalYTo(hangs, RibbonTime).From(hangs + 40).With(Ease.Back));
    }

    /// <summary>Shrinks and fades away. The owner destroys it afterwards.</summary>
    public Tween Leave() =>
        new Sequence().Join(Transform.ScaleTo(.9f, CloseTime).With(Ease.In)).Join(Group.FadeTo(0, CloseTime).With(Ease.In));

    CanvasGroup Group => Object.Get<CanvasGroup>()!;

    protected override void OnCreated() => _rest = Rect.AnchoredPosition;
}
