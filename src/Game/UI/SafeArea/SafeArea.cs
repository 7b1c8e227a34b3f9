/*
 * Computes the rectangle left for content from the screen's safe area and the strips kept per
 * owner. Changes to the strips and a resized screen lead to RefreshBounds, which works it out from
 * scratch and raises Change only if the result differs.
 */
namespace Code.UI;

/// <summary>The screen's own safe rectangle, less the strips that others have reserved along its edges.</summary>
public sealed class SafeArea : ISafeArea, ISafeAreaRefresher, IDisposable
{
    /// <summary>
    /// Owners are compared by reference, so two that are equal by value still keep separate strips.
    /// </summary>
    readonly Dictionary<object, List<RestrictedArea>> _restrictedAreas = new(ReferenceEqualityComparer.Instance);

    public SafeArea()
    {
        App.Current.Screen.Resized += RefreshBounds;
        RefreshBounds();
    }

    public event Action? Change;

    public Box Bounds { get; private set; }

    public void Dispose() => App.Current.Screen.Resized -= RefreshBounds;

    public void AppendRestrictedArea(object areaOwner, RestrictedArea area)
    {
        StripsOf(areaOwner).Add(area);
        RefreshBounds();
    }

    public void SetRestrictedArea(object areaOwner, RestrictedArea area)
    {
        // Cleared without a refresh, so listeners see one step from the old strip to the new and
        // no state between.
        StripsOf(areaOwner).Clear();
        AppendRestrictedArea(areaOwner, area);
    }

    public void RemoveRestrictedArea(object areaOwner)
    {
        if (_restrictedAreas.Remove(areaOwner))
            RefreshBounds();
    }

    public void RefreshBounds()
    {
        var screen = App.Current.Screen;
        Vector2 min = screen.SafeArea.Min,
            max = screen.SafeArea.Max;
        foreach (var strip in _restrictedAreas.Values.SelectMany(static strips => strips))
            switch (strip.Edge)
            {
                case ScreenEdge.Bottom:
                    // Strips are measured from the screen's edge and overlap instead of adding up:
                    // a safe minimum of 40 with strips of 60 and 100 gives 100.
                    min.Y = MathF.Max(min.Y, strip.Size);
                    break;
                case ScreenEdge.Left:
                    min.X = MathF.Max(min.X, strip.Size);
                    break;
                case ScreenEdge.Top:
                    max.Y = MathF.Min(max.Y, screen.Size.Y - strip.Size);
                    break;
                case ScreenEdge.Right:
                    max.X = MathF.Min(max.X, screen.Size.X - strip.Size);
                    break;
            }
        var bounds = Box.Between(min, max);
        if (bounds == Bounds)
            return;
        // Stored before the event, because listeners read Bounds in their handlers.
        Bounds = bounds;
        Change?.Invoke();
    }

    List<RestrictedArea> StripsOf(object owner)
    {
        if (!_restrictedAreas.TryGetValue(owner, out var strips))
            _restrictedAreas[owner] = strips = [];
        return strips;
    }
}
