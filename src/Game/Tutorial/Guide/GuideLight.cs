namespace Code.Tutorial;

/// <summary>
/// Dusk over everything but the one thing that is meant, with a quiet ring around it. Both follow the thing, and so does what
/// hangs on this object, whose measures count from the middle of the hole.
/// </summary>
public sealed class GuideLight : Component
{
    const float DuskTime = .2f,
        PulseTime = .13f,
        Pulse = 1.12f;

    Func<Vector2>? _target;
    Vector2 _size;
    float _corner,
        _opening = 1;

    public Shade Dusk = null!;
    public Image Ring = null!;

    /// <summary>Sets how large the hole is when it has closed, and how round its corners are.</summary>
    public void Fit(Vector2 size, float corner)
    {
        (_size, _corner) = (size, corner);
        Ring.Art = new Drawn(new Art.PaneLight { Corner = corner });
        Ring.Rect.Size = size;
    }

    /// <summary>Keeps it on a thing in the picture, wherever the camera or the window brings that.</summary>
    public void Follow(IPickableItem item, Camera camera) =>
        Follow(() =>
        {
            var point = camera.WorldToScreen(item.Icon.Bounds.Centre);
            return new Vector2(point.X, point.Y) - App.Current.Screen.Size / 2;
        });

    /// <summary>Keeps it on a part of the interface.</summary>
    public void Follow(RectTransform part) => Follow(() => MiddleOf(part));

    /// <summary>The same, and it is always as large as the part, with some room around it.</summary>
    public void Surround(Func<(RectTransform Part, Vector2 Margin)> target) =>
        Follow(() =>
        {
            var (part, margin) = target();
            var size = part.Size + 2 * margin;
            if (_size != size)
                Fit(size, _corner);
            return MiddleOf(part);
        });

    /// <summary>Closes around the thing.</summary>
    /// <param name="from">How wide the hole is at first.</param>
    public Tween Close(float from, float seconds)
    {
        Dusk.Object.Get<CanvasGroup>()!.FadeTo(1, DuskTime).From(0);
        return Tween.Value(from / _size.X, 1, seconds, Open).With(Ease.Out).Of(this);
    }

    /// <summary>Draws the eye to it once more.</summary>
    public void Beat()
    {
        Tween.CompleteAll(Ring);
        Ring.Transform.ScaleTo(Pulse, PulseTime).With(Ease.Soft).Repeat(Loop.YoYo, 2).Of(Ring);
    }

    protected override void OnEnabled() => Lay();

    protected override void OnLateUpdate() => Lay();

    void Follow(Func<Vector2> target)
    {
        _target = target;
        Lay();
    }

    Vector2 MiddleOf(RectTransform part)
    {
        var point = Transform.Parent!.PointToLocal(part.PointToWorld(new(part.Area.Centre, 0)));
        return new(point.X, point.Y);
    }

    void Open(float opening)
    {
        _opening = opening;
        Ring.Transform.LocalScale = new(opening);
        Lay();
    }

    void Lay()
    {
        if (_target != null)
            Rect.AnchoredPosition = _target();
        Dusk.Hole = Box.Around(Rect.AnchoredPosition, _size * _opening);
        Dusk.Corner = _corner * _opening;
    }
}
