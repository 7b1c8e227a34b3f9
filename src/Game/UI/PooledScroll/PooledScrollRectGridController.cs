namespace Code.UI.PooledScroll;

/// <summary>
/// A long list or grid in a scroll rectangle, of which only the cells in view exist: those that leave it show what comes into
/// view at its other end. It runs in the direction in which the rectangle scrolls.
/// </summary>
public sealed class PooledScrollRectGridController : Component
{
    readonly List<PooledData> _data = [];
    readonly List<PooledView> _active = [];
    readonly Stack<PooledView> _spare = [];
    Container _container = null!;
    int _first;

    /// <summary>Raised when a cell comes into view, before it shows its item, and when it leaves it.</summary>
    public event Action<PooledView>? OnBeforeElementActivated,
        OnBeforeElementDeactivated;

    public ScrollRect Scroll = null!;

    /// <summary>Builds a cell: an object with a <see cref="PooledView"/>.</summary>
    public Template Template = null!;

    public PooledDataProvider DataProvider = null!;

    public Vector2 CellSize;

    public Vector2 Spacing;

    public Insets Padding;

    /// <summary>How many cells stand side by side in a line of the grid.</summary>
    public int ConstraintCount = 1;

    /// <summary>What counts as the view, if cells show outside the viewport of the scroll rectangle as well.</summary>
    public RectTransform? ExternalViewPort;

    /// <summary>The cells in view, in the order of their items.</summary>
    public IReadOnlyList<PooledView> ActiveElements => _active;

    /// <summary>The place of the last item in view.</summary>
    public int LastSeen => _first + _active.Count - 1;

    /// <summary>How far a list that runs downwards is scrolled from its beginning. It never goes beyond its end.</summary>
    public float Position
    {
        get => Math.Max(0, Scroll.Hidden.Y) * (1 - Scroll.VerticalPosition);
        set
        {
            if (Scroll.Hidden.Y > 0)
                Scroll.VerticalPosition = 1 - Math.Clamp(value / Scroll.Hidden.Y, 0, 1);
            UpdateContent();
        }
    }

    /// <summary>Brings the line of an item to the upper edge, as far as the list reaches.</summary>
    public void MoveTo(int item) => Position = item / ConstraintCount * Step;

    /// <summary>Begins to show what the provider knows. Cells get what they ask for from the container.</summary>
    public void Open(Container container)
    {
        _container = container;
        Scroll.Moved += _ => UpdateContent();
        UpdateData();
    }

    /// <summary>Asks the provider again and goes back to the beginning.</summary>
    public void UpdateData()
    {
        _data.Clear();
        _data.AddRange(DataProvider.GetData());
        Resize();
        Scroll.NormalizedPosition = new(0, 1);
        UpdateContent();
    }

    public int GetDataCount() => _data.Count;

    /// <summary>Puts more items at the end; the view stays where it is.</summary>
    public void IncreaseData(IEnumerable<PooledData> data)
    {
        _data.AddRange(data);
        Resize();
        UpdateContent();
    }

    /// <summary>Takes items from the end.</summary>
    public void DecreaseData(int count)
    {
        _data.RemoveRange(_data.Count - count, count);
        Resize();
        UpdateContent();
    }

    /// <summary>Puts the cells where the view is now.</summary>
    public void UpdateContent()
    {
        var (from, to) = Seen();
        int lines = Lines,
            first = Math.Clamp((int)MathF.Floor(from / Step), 0, Math.Max(0, lines - 1)),
            last = Math.Clamp((int)MathF.Ceiling(to / Step), first, lines);
        Show(first * ConstraintCount, Math.Min(last * ConstraintCount, _data.Count));
    }

    int Lines => (_data.Count + ConstraintCount - 1) / ConstraintCount;

    /// <summary>From one line to the next.</summary>
    float Step => Scroll.IsVertical ? CellSize.Y + Spacing.Y : CellSize.X + Spacing.X;

    void Resize()
    {
        float length = Math.Max(0, Lines * Step - (Scroll.IsVertical ? Spacing.Y : Spacing.X));
        if (Scroll.IsVertical)
            Scroll.Content.Height = length + Padding.Top + Padding.Bottom;
        else
            Scroll.Content.Width = length + Padding.Left + Padding.Right;
    }

    /// <summary>Between which distances from the first cell the view lies.</summary>
    (float From, float To) Seen()
    {
        var view = ExternalViewPort ?? Scroll.Viewport;
        Vector3 low = Corner(view.Area.Min),
            high = Corner(view.Area.Max);
        var content = Scroll.Content.Area;
        return Scroll.IsVertical
            ? (content.Max.Y - high.Y - Padding.Top, content.Max.Y - low.Y - Padding.Top)
            : (low.X - content.Min.X - Padding.Left, high.X - content.Min.X - Padding.Left);

        Vector3 Corner(Vector2 point) => Scroll.Content.PointToLocal(view.PointToWorld(new(point, 0)));
    }

    void Show(int first, int end)
    {
        for (; _active.Count > 0 && _first < first; _first++)
            Leave(0);
        while (_active.Count > 0 && _first + _active.Count > end)
            Leave(_active.Count - 1);
        if (_active.Count == 0)
            _first = first;
        while (_first > first)
            _active.Insert(0, Enter(--_first));
        while (_first + _active.Count < end)
            _active.Add(Enter(_first + _active.Count));
        foreach (var cell in _spare)
            cell.Object.IsActive = false;
        // The list may have become another one behind the same view.
        for (int i = 0; i < _active.Count; i++)
            if (!Equals(_active[i].Data, _data[_first + i]))
                _active[i].SetData(_data[_first + i]);
    }

    void Leave(int place)
    {
        OnBeforeElementDeactivated?.Invoke(_active[place]);
        _spare.Push(_active[place]);
        _active.RemoveAt(place);
    }

    PooledView Enter(int index)
    {
        if (!_spare.TryPop(out var cell))
        {
            var made = Template.Create(Scroll.Content);
            _container.InjectTree(made);
            cell = made.Get<PooledView>()!;
        }
        OnBeforeElementActivated?.Invoke(cell);
        cell.Object.IsActive = true;
        int line = index / ConstraintCount,
            place = index % ConstraintCount;
        var (column, row) = Scroll.IsVertical ? (place, line) : (line, place);
        var rect = cell.Rect;
        rect.AnchorMin = rect.AnchorMax = new(0, 1);
        rect.AnchoredPosition = new(
            Padding.Left + column * (CellSize.X + Spacing.X) + CellSize.X * rect.Pivot.X,
            -Padding.Top - row * (CellSize.Y + Spacing.Y) - CellSize.Y * (1 - rect.Pivot.Y)
        );
        return cell;
    }
}
