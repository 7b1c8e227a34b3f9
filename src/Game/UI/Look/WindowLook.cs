namespace Code.UI.Look;

/// <summary>A window with its parts, and how it comes and goes.</summary>
public sealed class WindowLook : Component
{
    const float OpenTime = .32f,
        RibbonTime = .25f,
        RowDelay = .04f,
        CloseTime = .16f;

    /// <summary>About as high is a row.</summary>
    const float Row = 146;

    Vector2 _rest;

    public Label Title = null!;

    /// <summary>None on a window that must be answered.</summary>
    public Button? Close;

    /// <summary>Comes up from below while its ribbon drops into place. What is in it follows row by row.</summary>
    public Tween Open()
    {
        var ribbon = Title.Rect.Parent!;
        float hangs = ribbon.LocalPosition.Y;
        Group.Alpha = 1;
        var opening = new Sequence()
            .Join(Transform.ScaleTo(1, OpenTime).From(new(.82f, .82f, 1)).With(Ease.Back))
            .Join(Rect.MoveAnchoredTo(_rest, OpenTime).From(_rest - new Vector2(0, 60)).With(Ease.Back))
            .Insert(.1f, ribbon.MoveLocalYTo(hangs, RibbonTime).From(hangs + 40).With(Ease.Back));
        foreach (var child in Transform.Children)
            if (child is RectTransform part && part != ribbon && part != Close?.Rect)
            {
                float place = part.AnchoredPosition.Y,
                    row = (Rect.Area.Max.Y - part.LocalPosition.Y) / Row;
                opening.Insert(row * RowDelay, part.MoveAnchoredYTo(place, OpenTime).From(place - 26).With(Ease.Back));
            }
        return opening;
    }

    /// <summary>Shrinks and fades away. The owner destroys it afterwards.</summary>
    public Tween Leave() =>
        new Sequence().Join(Transform.ScaleTo(.9f, CloseTime).With(Ease.In)).Join(Group.FadeTo(0, CloseTime).With(Ease.In));

    CanvasGroup Group => Object.Get<CanvasGroup>()!;

    protected override void OnCreated() => _rest = Rect.AnchoredPosition;
}
