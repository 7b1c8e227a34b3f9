namespace Code.Logic;

/// <summary>Knows which taps are guesses: only those may cost anything. Slips of the hand never do.</summary>
public sealed class TapJudge(ILevel level, Camera camera, IBottomBarSize? bar)
{
    /// <summary>
    /// Seconds within which a second tap at the same spot of the picture belongs to the first, and how far apart both may be.
    /// </summary>
    const float DoubleTap = .35f,
        Spot = 50;

    /// <summary>So near a thing, in pixels of the window, or a button, in units of the screen, a tap was meant for it.</summary>
    const float NearThing = 12,
        NearButton = 30;

    /// <summary>Seconds within which whoever taps on where a find was shown still means it.</summary>
    const float Joy = 1;

    readonly BoxCollider?[] _near = new BoxCollider?[8];
    Vector3 _lastPlace,
        _panelPlace;
    double _lastTime = double.NegativeInfinity,
        _panelTime = double.NegativeInfinity;
    bool _isOnPanel;

    /// <summary>A pointer goes down. The panels of the last finds fade away at that, so they are looked at now.</summary>
    public void Press(Vector2 point)
    {
        var place = Under(point);
        _isOnPanel =
            Time.Now - _panelTime < Joy && Vector3.Distance(place, _panelPlace) < Spot * Unit
            || App.Current.World.Scenes.FindAll<InfoPanelFacade>(includeInactive: false).Any(panel => panel.Covers(place));
        if (_isOnPanel)
            (_panelPlace, _panelTime) = (place, Time.Now);
    }

    /// <summary>Whether it is the second tap of a double click, which does nothing by itself.</summary>
    public bool IsRepeated(Vector2 point)
    {
        var place = Under(point);
        if (Time.Now - _lastTime < DoubleTap && Vector3.Distance(place, _lastPlace) < Spot * Unit)
            return true;
        (_lastPlace, _lastTime) = (place, Time.Now);
        return false;
    }

    /// <summary>Whether a tap that has found nothing was a guess.</summary>
    public bool IsGuess(Vector2 point) =>
        !_isOnPanel && IsInPicture(Under(point)) && !IsNearThing(point) && !IsNearButton(point) && !WasNearButton(point);

    /// <summary>How much of the world one unit of the screen shows.</summary>
    float Unit => 2 * camera.OrthographicSize / camera.ScreenHeight;

    Vector3 Under(Vector2 point) => camera.ScreenToWorld(new(point, 0));

    bool IsInPicture(Vector3 place) => level.GetInstance().GetBounds().Flat.Contains(new(place.X, place.Y));

    bool IsNearThing(Vector2 point)
    {
        float reach = NearThing / App.Current.Screen.PixelsPerUnit * Unit;
        int count = App.Current.Picking.Overlap(Under(point) with { Z = 0 }, new(reach, reach, 100), _near);
        return _near.Take(count).Any(static hit => hit!.Object.Get<ClickObserver>() != null);
    }

    /// <summary>Whoever folds the bar away and presses once more may not have seen that its buttons have sunk.</summary>
    bool WasNearButton(Vector2 point) => bar != null && IsNearButton(bar.Follow(point));

    static bool IsNearButton(Vector2 point)
    {
        for (int i = 0; i < 8; i++)
            if (
                App.Current.Input.IsCovered(
                    point + NearButton * new Vector2(MathF.Cos(i * MathF.Tau / 8), MathF.Sin(i * MathF.Tau / 8))
                )
            )
                return true;
        return false;
    }
}
