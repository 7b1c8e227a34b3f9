namespace Code.Difference;

/// <summary>Finds the view that lies foremost at a point of the screen.</summary>
sealed class ViewPoints(IReadOnlyList<DifferenceGameSideView> views)
{
    readonly List<Graphic> _hits = [];

    public bool TryGetViewIndex(Vector2 position, out int index, out Vector2 positionVS)
    {
        App.Current.Interface.HitTest.Cast(position, _hits);
        for (index = 0; index < views.Count && _hits.Count > 0; index++)
            if (_hits[0].Object == views[index].Object)
            {
                positionVS = Normalize(index, position);
                return true;
            }
        (index, positionVS) = (-1, default);
        return false;
    }

    /// <summary>A point of the screen in shares of a view.</summary>
    public Vector2 Normalize(int index, Vector2 position) =>
        views[index].Canvas!.ScreenToNormalizedLocalPoint(views[index].RectTransform, position);
}
