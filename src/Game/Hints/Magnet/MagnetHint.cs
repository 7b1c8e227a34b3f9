namespace Code.Logic;

/// <summary>
/// The magnet: pulls the nearest hidden items to the middle of the view, one after the other, and sends them into the bar. The
/// player can only watch meanwhile.
/// </summary>
public class MagnetHint(
    ILevel level,
    IInfoPanelController? panels,
    IItemPickAnimatorController flights,
    IWindowFactory windowFactory,
    ISound sound,
    ICameraMover mover,
    Camera camera,
    MagnetHint.Settings settings
) : IMagnetHint, IDisposable
{
    static readonly ContentReference Sound = new("sounds/hint_magnet");

    readonly List<IPickableItem> _items = [];
    readonly CancellationTokenSource _life = new();
    SceneObject? _blocker;

    /// <summary>What it has pulled in this use, in this order.</summary>
    protected IReadOnlyList<IPickableItem> Pulled => _items;

    public virtual bool IsActive { get; private set; }

    public virtual void Use() => Run(_life.Token).Forget();

    public virtual void Dispose()
    {
        _life.Cancel();
        Tween.KillAll(this);
        Deactivate();
    }

    protected virtual IPickableItem? GetMagnetItem() => level.GetHiddenItems().GetNearItem(camera.Transform.Position);

    protected virtual async Task Activate(CancellationToken ct)
    {
        float zoom = camera.OrthographicSize;
        await Zoom(settings.PlayZoom, ct);
        sound.Play(Sound);
        var magnet = settings.Magnet.Create().Get<MagnetFacade>()!;
        magnet.Show(camera, settings.MagnetShowDuration);
        await Wait(settings.MagnetShowDuration, ct);
        _items.Clear();
        for (int i = 0; i < settings.ItemsCount && GetMagnetItem() is { } item; i++)
            await Pull(item, magnet, i, ct);
        await Wait(settings.DurationToCenter, ct);
        for (int i = 0; i < _items.Count; i++)
        {
            Fly(i);
            await Wait(settings.DelayBetweenPickUp, ct);
        }
        magnet.Hide(settings.MagnetShowDuration);
        await Zoom(zoom, ct);
    }

    /// <summary>Sends a pulled item into the bar.</summary>
    protected virtual void Fly(int index) => flights.PickItem(_items[index]);

    static Task Wait(float seconds, CancellationToken ct) => Step.Delay((int)(seconds * 1000), ct);

    async Task Run(CancellationToken ct)
    {
        IsActive = true;
        panels?.Disable();
        flights.Stop();
        _blocker = windowFactory.CreateWindow(Window.TouchBlocker, false);
        try
        {
            await Activate(ct);
        }
        finally
        {
            Deactivate();
        }
    }

    /// <summary>Whatever has happened, the player gets the level back.</summary>
    void Deactivate()
    {
        if (!IsActive)
            return;
        IsActive = false;
        flights.Play();
        panels?.Enable();
        windowFactory.CloseWindow(_blocker!);
    }

    async Task Pull(IPickableItem item, MagnetFacade magnet, int index, CancellationToken ct)
    {
        LiftOut(item);
        var place = magnet.Point[index].Position with { Z = item.Transform.Position.Z };
        // It hangs by its middle, wherever its own place is.
        place += item.Transform.Position - item.Icon.Bounds.Centre with { Z = item.Transform.Position.Z };
        await item.Transform.MoveTo(place, settings.DurationToCenter).With(Ease.InOut).Of(this).WaitForEnd(ct);
        magnet.Catch();
        item.PickTrigger();
        _items.Add(item);
        await Wait(settings.DelayBetweenCollect, ct);
    }

    /// <summary>Takes it out of the crowd: it comes to the front, and off the ground.</summary>
    static void LiftOut(IPickableItem item)
    {
        item.Shadow?.Object.IsActive = false;
        item.Icon.SortingLayer = SortingLayer.Item;
        item.Shine.Stop();
    }

    async Task Zoom(float size, CancellationToken ct)
    {
        float way = size - camera.OrthographicSize,
            done = 0;
        await Tween
            .Value(
                0,
                way,
                MathF.Abs(way) / settings.ZoomSpeed,
                now =>
                {
                    mover.IncrementZoom(done - now);
                    done = now;
                }
            )
            .With(Ease.Soft)
            .Of(this)
            .WaitForEnd(ct);
    }

    public sealed class Settings
    {
        public Template Magnet = MagnetFacade.Template;

        /// <summary>How many items one use finds. The magnet has a place for each.</summary>
        public int ItemsCount = 4;

        /// <summary>Seconds of each pull, of the pause after it, and of that between two flights into the bar.</summary>
        public float DurationToCenter = .5f,
            DelayBetweenCollect = .05f,
            DelayBetweenPickUp = .15f;

        public float MagnetShowDuration = .3f;

        /// <summary>Half the height of what is seen meanwhile, and how fast the camera gets there, in units a second.</summary>
        public float PlayZoom = 6,
            ZoomSpeed = 10;
    }
}
