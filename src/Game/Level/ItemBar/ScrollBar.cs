namespace Code.UI.Element;

/// <summary>
/// The bar with a cell for each kind of item in the level. Kinds of which everything is found stand behind the others.
/// </summary>
public class ScrollBar(ILevel level, IItems items, ISound sound, ScrollBarFacade facade, ScrollBar.Settings settings)
    : ILateInitializable,
        IScrollBar,
        IScrollBarEditor,
        IGameScrollBar,
        ILifecycle,
        IDisposable
{
    /// <summary>Finds of a kind answer higher and higher, up to this one.</summary>
    const int Highest = 5;

    static readonly ContentReference KindComplete = new("sounds/kind_complete");

    readonly Dictionary<string, IItemUI> _cells = [];

    /// <summary>How many of each kind are found but not in their cell yet.</summary>
    readonly Dictionary<string, int> _flying = [];

    readonly HashSet<string> _completeGroups = [];
    Sequence? _sequence;

    /// <summary>What is still searched: these cells stand first.</summary>
    int _active;

    public event Action<int>? CompleteGroup;

    public IReadOnlyDictionary<string, IItemUI> Items => _cells;

    public virtual void LateInitialize()
    {
        foreach (var (kind, count) in items.Instance)
        {
            var cell = AddCell(kind, kind, count.Hidden > 0);
            cell.UpdateText(count.Total, count.Hidden);
        }
        items.Refresh += Await;
    }

    public virtual void Play()
    {
        foreach (var (kind, cell) in _cells)
            if (items.Instance[kind].Hidden == 0)
                cell.GetTransform().MoveToFront();
        facade.FitSpacing(_cells.Count);
        ShowAnimation();
    }

    public void Stop() { }

    public void Dispose() => items.Refresh -= Await;

    public RectTransform GetTransform() => facade.Content;

    public RectTransform GetPlaneTransform() => facade.Plane;

    public float MoveRoot(Transform cell, float duration) => facade.ScrollTo((RectTransform)cell, duration);

    public void ShowAnimation()
    {
        var sequence = new Sequence().Of(facade);
        float at = 0,
            pause = settings.DurationBetween;
        foreach (RectTransform place in facade.Content.Children)
        {
            var cell = place.Object.Get<IItemUI>()!;
            var root = cell.GetRoot();
            sequence
                .Insert(at, root.MoveLocalYTo(0, settings.Duration).From(-root.Width))
                .Join(cell.GetCanvasGroup().FadeTo(1, settings.Duration).From(0));
            at += pause;
            pause *= settings.DurationBetweenScaler;
        }
    }

    public virtual void RefreshBar(IPickableItem item, int landed = 1)
    {
        var cell = _cells[item.Type];
        var count = items.Instance[item.Type];
        _flying[item.Type] -= landed;
        int left = count.Hidden + _flying[item.Type];
        cell.IsTarget = _flying[item.Type] > 0;
        cell.UpdateText(count.Total, left);
        if (left > 0 || !_completeGroups.Add(item.Type))
        {
            sound.Play(Landed(count.Total - left));
            return;
        }
        sound.Play(KindComplete);
        Complete(cell);
        CompleteGroup?.Invoke(_completeGroups.Count);
    }

    /// <param name="isActive">Whether there is something left to find for it.</param>
    protected IItemUI AddCell(string key, string kind, bool isActive)
    {
        var cell = _cells[key] = settings.ItemTemplate.Create(facade.Content).Get<IItemUI>()!;
        cell.GetItemImage().Sprite = level.GetInstance().GetCollection().Sprites[kind];
        if (isActive)
            _active++;
        else
            cell.SetupCompleteState();
        return cell;
    }

    protected void Complete(IItemUI cell)
    {
        _active--;
        cell.SetupCompleteState();
        cell.CreateCompleteFX();
        MoveCompleteGroupTween(cell);
    }

    /// <summary>Lets a complete cell beat once and slide behind those that are still searched.</summary>
    protected virtual void MoveCompleteGroupTween(IItemUI cell)
    {
        _sequence?.Complete();
        _sequence = new Sequence().Delay(settings.CompleteDelay).Of(facade);
        var place = cell.GetTransform();
        var cells = facade.Content.Children;
        int from = place.Index;
        for (int i = from; i < _active; i++)
            Slide(cells[i + 1], cells[i + 1].LocalPosition.X - cells[i].LocalPosition.X);
        Slide(place, place.LocalPosition.X - cells[_active].LocalPosition.X);
        _sequence.Join(
            place
                .Children[0]
                .ScaleTo(settings.ScaleCompleteItem, settings.DurationCompleteItem / 2)
                .With(Ease.Soft)
                .Repeat(Loop.YoYo, 2)
        );
        place.Index = _active;
    }

    protected static ContentReference Landed(int found) => new($"sounds/land_{Math.Clamp(found, 1, Highest)}");

    /// <summary>The cell has a new place already: its content comes after it from the old one.</summary>
    void Slide(Transform cell, float away) =>
        _sequence!.Join(cell.Children[0].MoveLocalXTo(0, settings.DurationCompleteItem).From(away).With(Ease.Soft));

    void Await(IPickableItem item)
    {
        _flying[item.Type] = _flying.GetValueOrDefault(item.Type) + 1;
        _cells[item.Type].IsTarget = true;
    }

    public sealed class Settings
    {
        public Template ItemTemplate = ItemUI.Template;

        /// <summary>Seconds in which a cell appears at the start.</summary>
        public float Duration = .25f;

        /// <summary>Seconds from the first cell to the second, and how this pause changes from cell to cell.</summary>
        public float DurationBetween = .08f,
            DurationBetweenScaler = .9f;

        /// <summary>Seconds before a complete cell moves, and in which it does.</summary>
        public float CompleteDelay = .35f,
            DurationCompleteItem = .45f;

        /// <summary>How large a complete cell gets when it beats.</summary>
        public float ScaleCompleteItem = 1.12f;
    }
}
