namespace Code.UI.Look;

/// <summary>
/// Lies for a moment where a tap has opened something or taken it away, and catches the second tap of a double click. Otherwise that
/// would fall on whatever is there now.
/// </summary>
public sealed class SecondTap : Component
{
    /// <summary>Above all windows.</summary>
    const int Order = 1100;

    const float Patience = .35f,
        LongPatience = 2,
        Spot = 50;

    Vector2 _point;
    float _patience;
    double _end;

    /// <summary>To be called while the first one is worked through. Keys leave nothing behind.</summary>
    public static void Catch()
    {
        foreach (var happened in App.Current.Input.PointerEvents)
            if (happened.Change == PointerChange.Released)
                Lie(happened.Point, Patience);
    }

    /// <summary>
    /// The same for something that comes by itself: whoever goes on tapping where the last tap was has not seen it yet.
    /// </summary>
    public static void CatchMore()
    {
        var input = App.Current.Input;
        Lie(input.Pointers[input.UsesFingers ? 1 : Pointer.Mouse].Point, LongPatience);
    }

    /// <summary>Who taps elsewhere meanwhile clicks no second time, and who taps on and on at the spot still means what was there.</summary>
    protected override void OnUpdate()
    {
        bool isOver = Time.Now > _end;
        foreach (var happened in App.Current.Input.PointerEvents)
            if (happened.Change == PointerChange.Pressed)
            {
                isOver |= Vector2.Distance(happened.Point, _point) > Spot;
                _end = Math.Max(_end, Time.Now + _patience / 2);
            }
        if (isOver)
            Object.Destroy();
    }

    static void Lie(Vector2 point, float patience)
    {
        var root = new SceneObject("second tap", rectangle: true);
        root.Add<Canvas>(static canvas => canvas.SortingOrder = Order);
        var spot = new SceneObject("spot", root.Transform);
        spot.Rect.Size = new(2 * Spot);
        spot.Transform.Position = new(point, 0);
        spot.Add<Blocker>();
        root.Add<SecondTap>(second => (second._point, second._patience, second._end) = (point, patience, Time.Now + patience));
    }
}
