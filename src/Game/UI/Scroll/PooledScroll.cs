/*
 * Initialize measures the view and builds the elements, and MoveToPage fills them, which needs the
 * line size found there. From then on LateTick watches the plane and calls UpdatePlane, which
 * moves a line of elements from one end to the other and shifts the plane back by one cell. The
 * array _elements has to keep the same order as the elements on the plane, since both ends are
 * found through it.
 */
namespace Code.UI.Scroll;

/// <summary>
/// Shows a sequence of any length with a handful of elements: when the plane has moved by one of them, the line that has left the
/// view comes back at the other end with what follows there.
/// </summary>
public sealed class PooledScroll(
    Container container,
    IElementFactory elementFactory,
    IPooledDataProvider dataProvider,
    PooledScrollFacade facade,
    VerticalScrollInput.Settings settings
) : IPooledScroll, IInitializable, ILateTickable, IDisposable
{
    /// <summary>Sizes that fit exactly must not fail by a rounding error.</summary>
    const float Hair = .001f;

    IInstantiationOperation[] _operations = [];
    PooledElement[] _elements = [];
    /// <summary>
    /// The position after the last update. LateTick leaves it alone on tiny shifts, so slow
    /// movement adds up until it passes the threshold.
    /// </summary>
    float _cellSpace,
        _lastPosition;
    int _constraint;

    public event Action? PreUpdate;

    public PooledElement[] GetElements() => _elements;

    public float GetOffset(PooledElement element) => facade.Plane.LocalPosition.X + element.Transform.LocalPosition.X;

    public float GetCellSpace() => _cellSpace;

    public void Initialize()
    {
        Direction along = facade.Direction,
            across = along.Opposite();
        var grid = facade.Grid;
        Vector2 view = facade.ViewArea.Size,
            padding = new(grid.Padding.Left + grid.Padding.Right, grid.Padding.Top + grid.Padding.Bottom),
            cell = grid.CellSize + grid.Spacing;
        _cellSpace = along.Along(cell);
        // Also a view that is too narrow for one element shows one.
        float room = across.Along(view - padding + grid.Spacing);
        // One spacing was added to the room because the last cell needs none after it: cells of
        // 100 with spacing 10 in a view of 320 give 330 / 110 = 3.
        _constraint = grid.ConstraintCount = Math.Max(1, (int)(room / across.Along(cell) + Hair));
        // Two lines more than fit whole cover the partly visible ones: 500 / 110 gives 4, so 6
        // lines are made.
        int lines = Math.Max(0, (int)(along.Along(view - padding) / _cellSpace + Hair)) + 2;
        float length = along.Along(padding) + _cellSpace * lines;
        var plane = facade.Plane.Size;
        facade.Plane.Size = along == Direction.Vertical ? plane with { Y = length } : plane with { X = length };
        _operations = new IInstantiationOperation[lines * _constraint];
        for (int i = 0; i < _operations.Length; i++)
            _operations[i] = elementFactory.Instantiate(container, facade.Element, facade.Plane);
        // Reads the results at once, so each instantiation must have finished by now.
        _elements = [.. _operations.Select(operation => operation.Result!.Get<PooledElement>()!)];
    }

    public void LateTick()
    {
        if (MathF.Abs(Position - _lastPosition) > settings.MinInputShift)
            UpdatePlane();
    }

    public void MoveToPage(int page)
    {
        Position = _lastPosition = -facade.Lead;
        // Rounds down to the start of a line: place 7 with 3 to a line begins at 6.
        int first = page / _constraint * _constraint;
        for (int i = 0; i < _elements.Length; i++)
            _elements[i].GetElement().ChangeElement(DataOf(first + i), first + i);
        // The plane now lies before its first line, so unless the sequence begins here, this
        // fetches the preceding line into the lead.
        if (facade.Lead > 0)
            UpdatePlane();
    }

    public void Dispose()
    {
        foreach (var operation in _operations)
            operation.Dispose();
    }

    /// <summary>How far it has been scrolled from where the first element lies at the edge.</summary>
    float Position
    {
        get => Vector2.Dot(facade.Plane.AnchoredPosition, facade.Direction.Onwards());
        // Adds only the difference along the axis, which leaves the other coordinate untouched.
        set => facade.Plane.AnchoredPosition += (value - Position) * facade.Direction.Onwards();
    }

    void UpdatePlane()
    {
        PreUpdate?.Invoke();
        // Place 0 is the beginning of the sequence, so nothing is fetched before it and the clamp
        // below holds the plane.
        if (Position <= 0 && _elements[0].GetElement().GetIter() != 0)
        {
            // Makes up for the line that is put in front, so the picture does not jump.
            Position += _cellSpace;
            RecycleBackward();
        }
        else if (Position > _cellSpace)
        {
            Position -= _cellSpace;
            RecycleForward();
        }
        float hidden = facade.Direction.Along(facade.Plane.Size - facade.Scroll.Size);
        Position = _lastPosition = Math.Clamp(Position, -facade.Lead, Math.Max(0, hidden));
    }

    void RecycleBackward()
    {
        for (int i = 0; i < _constraint; i++)
        {
            var last = _elements[^1];
            // With 12 elements showing 6 to 17, the last one becomes 17 - 12 = 5, just before the
            // first.
            int iter = last.GetElement().GetIter() - _elements.Length;
            last.MoveBackward(DataOf(iter), iter);
            Array.Copy(_elements, 0, _elements, 1, _elements.Length - 1);
            _elements[0] = last;
        }
    }

    void RecycleForward()
    {
        for (int i = 0; i < _constraint; i++)
        {
            var first = _elements[0];
            int iter = first.GetElement().GetIter() + _elements.Length;
            first.MoveForward(DataOf(iter), iter);
            Array.Copy(_elements, 1, _elements, 0, _elements.Length - 1);
            _elements[^1] = first;
        }
    }

    IElementData DataOf(int iter)
    {
        var data = dataProvider.GetData();
        // The remainder repeats the data: with 5 items, place 12 shows item 2. An empty list
        // throws here, and so does a place that gives a negative remainder.
        return data[iter % data.Count];
    }
}
