namespace Code.Logic;

/// <summary>
/// Marks the first thing of a pair, and collects both when its twin is tapped. They are saved and counted before anybody hears of
/// it.
/// </summary>
public sealed class DoubleCollectItem(
    ILevel level,
    IScrollBar scroll,
    ISaveProgress saveProgress,
    IDoublePickObserver pickObserver,
    IDoubleInfoPanel infoPanel,
    IDoubleItem doubleItem,
    IReadOnlyBigScale bigScale,
    DoubleCollectItem.Settings settings
) : IInitializable, IDisposable, IDoubleItemCollectReader, IDoubleItemCollectEditor
{
    Tween? _uiTween,
        _bounceTween;
    SceneObject? _background;

    /// <summary>The size of the chosen thing while it was at rest.</summary>
    Vector3 _scale;
    SortingLayer _layer;

    public event Action<IPickableItem, IPickableItem>? Collect;

    public IPickableItem? Item { get; private set; }

    public void Initialize()
    {
        StartObserve();
        bigScale.OnStateChanged += OnScaleChanged;
    }

    public void Dispose()
    {
        StopObserve();
        bigScale.OnStateChanged -= OnScaleChanged;
        _uiTween?.Kill();
        _bounceTween?.Kill();
    }

    public void StartObserve() => pickObserver.PrePick += PickItem;

    public void StopObserve() => pickObserver.PrePick -= PickItem;

    public void UnselectItem()
    {
        if (Item is not { } item)
            return;
        Rest(item);
        item.Transform.LocalScale = _scale;
        Item = null;
    }

    void PickItem(IPickableItem item)
    {
        if (item == Item)
            return;
        if (Item is { } first && first.Type == item.Type)
            Complete(first, item);
        else
        {
            UnselectItem();
            Select(item);
        }
    }

    void Complete(IPickableItem first, IPickableItem second)
    {
        Rest(first);
        Item = null;
        Take(first);
        Take(second);
        Collect?.Invoke(first, second);
        infoPanel.PickItem(second);
    }

    void Take(IPickableItem item)
    {
        pickObserver.UnsubscribeItem(item);
        level.Take(item);
        saveProgress.SaveItem(item);
        doubleItem.RefreshItem(item);
    }

    void Select(IPickableItem item)
    {
        Item = item;
        _scale = item.Transform.LocalScale;
        // In front of the scenery, which would cut pieces out of the ring.
        (_layer, item.Icon.SortingLayer) = (item.Icon.SortingLayer, SortingLayer.Item);
        _background = settings.Background.Create(item.Transform.Parent!);
        _background.Get<PairMark>()!.LieBehind(item);
        var cell = scroll.Items[item.Type];
        cell.IsChosen = true;
        _uiTween = cell.GetRoot()
            .ScaleTo(settings.UIScaleBounceStrength, settings.UIScaleDuration)
            .With(Ease.Soft)
            .Repeat(Loop.YoYo);
        _bounceTween = item
            .Transform.ScaleTo(_scale * settings.ScaleBounceStrength, settings.ScaleDuration)
            .With(Ease.Soft)
            .Repeat(Loop.YoYo);
    }

    /// <summary>Neither the thing nor its cell bounces any longer.</summary>
    void Rest(IPickableItem item)
    {
        _uiTween?.Kill();
        _bounceTween?.Kill();
        var cell = scroll.Items[item.Type];
        cell.IsChosen = false;
        cell.GetRoot().LocalScale = Vector3.One;
        item.Icon.SortingLayer = _layer;
        _background?.Destroy();
        _background = null;
    }

    /// <summary>The thing is to take its new size, so it must not bounce around the old one.</summary>
    void OnScaleChanged(bool isBig) => UnselectItem();

    public sealed class Settings
    {
        public Template Background = PairMark.Template;

        /// <summary>How large the thing and its cell become, and the seconds until then.</summary>
        public float ScaleBounceStrength = 1.18f,
            ScaleDuration = .35f,
            UIScaleBounceStrength = 1.08f,
            UIScaleDuration = .35f;
    }
}
