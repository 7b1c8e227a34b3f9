namespace Code.Logic;

/// <summary>Lets both things of a pair glide together, and one picture of them fly on into the cell.</summary>
public sealed class DoubleItemPickAnimator(
    IScrollBar scrollBar,
    IScrollBarEditor scrollBarEditor,
    IPickObserver pickObserver,
    IDoubleItemCollectReader collectReader,
    EnvironmentData environment,
    DoubleItemPickAnimator.Settings settings
) : ItemPickAnimator(scrollBar, scrollBarEditor, pickObserver, settings.Flight, environment), IItemDoublePickAnimatorController
{
    public void FullPickItem(IPickableItem first, IPickableItem second)
    {
        var middle = (first.Transform.Position + second.Transform.Position) / 2;
        // The first one may be caught in the middle of a bounce.
        var scale = second.Transform.LocalScale;
        MoveScrollToItem(first);
        Glide(first);
        Glide(second).Then(() => Fly(second, first));

        Tween Glide(IPickableItem item)
        {
            item.SetCompleteState();
            item.Icon.SortingLayer = SortingLayer.Item;
            item.Transform.ScaleTo(scale, settings.Duration).Of(this);
            return item.Transform.MoveTo(middle, settings.Duration).With(Ease.InOut).Of(this);
        }
    }

    /// <summary>The flights are short enough to end before the window of the win opens.</summary>
    public override Task WaitAllAnimation(CancellationToken ct) => Task.CompletedTask;

    protected override void Observe(IPickObserver picks)
    {
        picks.Pick += MoveScrollToItem;
        collectReader.Collect += FullPickItem;
    }

    protected override void Ignore(IPickObserver picks)
    {
        picks.Pick -= MoveScrollToItem;
        collectReader.Collect -= FullPickItem;
    }

    void MoveScrollToItem(IPickableItem item)
    {
        item.SetCompleteState();
        MoveScrollBar(item);
    }

    public new sealed class Settings
    {
        /// <summary>Seconds until both have met.</summary>
        public float Duration = .2f;

        /// <summary>From there on.</summary>
        public ItemPickAnimator.Settings Flight = new()
        {
            MinTime = .35f,
            SpeedY = 24,
            MaxSpeed = .8f,
            ScaleItemDuration = .25f,
        };
    }
}

/// <summary>Lets pairs fly into their cells.</summary>
public interface IItemDoublePickAnimatorController : IItemPickAnimatorController
{
    void FullPickItem(IPickableItem first, IPickableItem second);
}
