namespace Code.Logic;

/// <summary>Lets every found item fly into its cell of the bar, any number at a time.</summary>
public class ItemPickAnimator(
    IScrollBar scrollBar,
    IScrollBarEditor scrollBarEditor,
    IPickObserver pickObserver,
    ItemPickAnimator.Settings settings,
    EnvironmentData environment
) : ILifecycle, IItemPickAnimation, IItemPickAnimatorController, ITickable, IDisposable
{
    readonly List<ItemFlight> _flights = [];
    bool _isActive;

    public event Action<IPickableItem>? Complete;

    public void Play()
    {
        if (_isActive)
            return;
        _isActive = true;
        Observe(pickObserver);
    }

    public void Stop()
    {
        if (!_isActive)
            return;
        _isActive = false;
        Ignore(pickObserver);
    }

    public void PickItem(IPickableItem item)
    {
        Fly(item);
        MoveScrollBar(item);
    }

    public virtual async Task WaitAllAnimation(CancellationToken ct)
    {
        // The find that wins a level may be told to others first: its flight begins within this frame.
        do await Step.NextFrame(ct);
        while (_flights.Count > 0 || !_isActive);
    }

    public void Tick()
    {
        for (int i = _flights.Count - 1; i >= 0; i--)
            if (_flights[i].Move(settings, Time.Delta))
                Land(_flights[i]);
    }

    public void Dispose() => Tween.CompleteAll(this, silently: true);

    protected virtual void Observe(IPickObserver picks) => picks.Pick += PickItem;

    protected virtual void Ignore(IPickObserver picks) => picks.Pick -= PickItem;

    /// <summary>One picture flies from where the first of these things is, and stands for all of them.</summary>
    protected void Fly(params IReadOnlyList<IPickableItem> items)
    {
        var item = items[0];
        var cell = scrollBar.Items[item.Type].GetItemImage();
        var root = new SceneObject("item", scrollBar.GetPlaneTransform());
        root.Transform.Position = PlaceBeforePicture(item.Icon.Bounds.Centre);
        var cloud = settings.CollectItemTemplate.Create(root.Transform).Get<CollectItemFacade>()!;
        _flights.Add(new(root.Rect, cell.Transform, cloud, Picture(item, cell, root), items));
        foreach (var one in items)
        {
            one.SetCompleteState();
            one.Deactivate();
        }
    }

    /// <summary>Brings the cell into view.</summary>
    protected virtual void MoveScrollBar(IPickableItem item) =>
        scrollBar.MoveRoot(scrollBar.Items[item.Type].GetTransform(), settings.ScrollBarDuration);

    /// <summary>The point of the interface that covers a point of the picture.</summary>
    Vector3 PlaceBeforePicture(Vector3 place) =>
        environment.UICamera.ScreenToWorld(environment.GameplayCamera.WorldToScreen(place)) with
        {
            Z = 0,
        };

    /// <summary>The picture from the cell, at first as large as the item was in the picture.</summary>
    Image Picture(IPickableItem item, Image inCell, SceneObject root)
    {
        var image = new SceneObject("item-to-scroll", root.Transform).Add<Image>();
        (image.Sprite, image.Art, image.Fit, image.TakesHits) = (inCell.Sprite, inCell.Art, ImageFit.Inside, false);
        var size = item.Icon.Bounds.Size;
        float units = environment.UICamera.ScreenHeight / (2 * environment.GameplayCamera.OrthographicSize);
        image.Rect.Size = new(MathF.Max(size.X, size.Y) * units);
        image.Rect.SizeTo(inCell.Rect.Size, settings.ScaleItemDuration).Of(this);
        return image;
    }

    void Land(ItemFlight flight)
    {
        flight.Cloud.StopEmissionTrail();
        flight.Cloud.CollectItemAnimator.PlayComplete();
        flight.Image.FadeTo(0, settings.FadeDuration).Of(this).Then(flight.Destroy);
        foreach (var item in flight.Items)
            Complete?.Invoke(item);
        scrollBarEditor.RefreshBar(flight.Items[0], flight.Items.Count);
        _flights.Remove(flight);
    }

    /// <summary>Lengths are those of a world in which the interface's camera sees 10 units from top to bottom.</summary>
    public sealed class Settings
    {
        public Template CollectItemTemplate = CollectItemFacade.Cloud;

        /// <summary>Units a second, for flights that go straight.</summary>
        public float Speed = 8;

        /// <summary>How fast a flight covers its height, in units a second.</summary>
        public float SpeedY = 8;

        /// <summary>The longest step of a frame.</summary>
        public float MaxSpeed = .35f;

        /// <summary>Seconds in which the bar scrolls to the cell.</summary>
        public float ScrollBarDuration = .3f;

        public float HideDuration = .3f,
            SlideDuration = .4f;

        /// <summary>Seconds in which the item takes the size that it has in its cell.</summary>
        public float ScaleItemDuration = .35f;

        /// <summary>Seconds in which it melts into the cell.</summary>
        public float FadeDuration = .15f;

        /// <summary>Seconds that a flight lasts at least.</summary>
        public float MinTime = .65f;

        /// <summary>How fast it is across and down, by the share of the height that is behind it.</summary>
        public Curve CurveX = new(new(0, .6f), new(.5f, 1.2f), new(1, 1)),
            CurveY = new(new(0, .4f), new(.4f, 1.1f), new(1, .8f));

        /// <summary>How much it is bent, likewise.</summary>
        public Curve Multiplyer = new(new(0, 1.3f), new(.6f, .2f), new(1, 0));
    }
}
