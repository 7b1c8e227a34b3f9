namespace Code.Logic;

/// <summary>
/// The magnifier: brings the camera to the nearest hidden item and darkens everything else until the player taps it. Nothing else
/// can be found meanwhile, and misses cost nothing.
/// </summary>
public class FocusHint(
    ILevel level,
    IPickObserverUser picks,
    ICameraMover mover,
    ILifeEditor? lives,
    ISound sound,
    ILocalization texts,
    GameUI hud,
    Camera camera,
    FocusHint.Settings settings,
    CameraMover.Settings limits
) : IFocusHint, ITickable, IDisposable
{
    static readonly ContentReference Sound = new("sounds/hint_magnifier");

    HintFacade? _facade;
    Tween? _zoomBack;

    /// <summary>How large the view was before.</summary>
    float _cameraZoom;

    public virtual bool IsActive => _facade != null;

    public virtual void Use()
    {
        if (GetFocusItem() is not { } item)
            return;
        item.Pick += Release;
        item.Shine.Play();
        lives?.Stop();
        mover.Update = false;
        picks.Stop();
        sound.Play(Sound);
        hud.Hide(settings.FadeDuration);
        _facade = settings.HintTemplate.Create().Get<HintFacade>()!;
        _facade.Show(item, camera, settings.FadeDuration);
        _facade.Offer(hud.Close, hud.Setting);
        texts.Write(_facade.Text, () => texts.Get("ui_tap_item", texts.GetLocalizedString("item_" + item.Look)));
        // On the way back from another item the view has not its own size yet.
        if (_zoomBack is { IsRunning: true })
            _zoomBack.Kill();
        else
            _cameraZoom = camera.OrthographicSize;
        MoveTo(item.Icon.Bounds);
    }

    /// <summary>On its way back the camera waits while the player presses, so that a tap finds what they have aimed at.</summary>
    public void Tick() => _zoomBack?.IsPaused = App.Current.Input.Touches.Count > 0;

    /// <summary>It may still shine when a match is lost.</summary>
    public virtual void Dispose()
    {
        Tween.KillAll(this);
        if (_facade.Exists())
            _facade.Hide(settings.FadeDuration);
        _facade = null;
    }

    protected virtual IPickableItem? GetFocusItem() => level.GetHiddenItems().GetNearItem(camera.Transform.Position);

    void Release(IPickableItem item)
    {
        Tween.KillAll(this);
        item.Pick -= Release;
        item.Shine.Stop();
        lives?.Start();
        _facade!.Hide(settings.FadeDuration);
        _facade = null;
        hud.Show(settings.FadeDuration);
        picks.PickObject(item);
        picks.Play();
        mover.Update = true;
        _zoomBack = Zoom(_cameraZoom - camera.OrthographicSize);
    }

    void MoveTo(Bounds item)
    {
        float size = MathF.Max(item.Size.X, item.Size.Y) / settings.MaxBounds,
            zoom = limits.ZoomMin * MathF.Max(size / settings.MaxBounds, 1);
        Zoom(zoom - camera.OrthographicSize);
        Vector3 from = camera.Transform.Position,
            to = item.Centre - new Vector3(0, HintFacade.Height * 2 * zoom / camera.ScreenHeight, 0);
        // From place to place, not step by step: while the view is still wide, the borders hold the camera back.
        Tween
            .Value(0, 1, settings.MoveDuration, share => mover.Move(Vector3.Lerp(from, to, share) - camera.Transform.Position))
            .With(Ease.Soft)
            .Of(this);
    }

    Tween Zoom(float growth) => mover.Grow(growth, settings.ZoomDuration).Of(this);

    public sealed class Settings
    {
        public Template HintTemplate = HintFacade.Template;

        public float MoveDuration = .6f,
            ZoomDuration = .6f,
            FadeDuration = .3f;

        /// <summary>Items that are larger than this, in units of the world, are seen from further away.</summary>
        public float MaxBounds = 1;
    }
}
