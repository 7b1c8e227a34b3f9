namespace Code.Logic;

/// <summary>
/// The compass: its needle points to the nearest hidden item, and to the next one when that is found, until its time is over. It
/// stands still while a window is open.
/// </summary>
public sealed class CompassHint : IHint, ITickable, IDisposable
{
    static readonly ContentReference Tick = new("sounds/compass_tick");

    readonly ILevel _level;
    readonly IWindowFactory _windowFactory;
    readonly IGlobalWindowFactory? _questions;
    readonly ISound _sound;
    readonly Camera _camera;
    readonly Settings _settings;
    readonly HintButton? _hintButton;
    CompassHintFacade? _facade;
    IPickableItem? _item;
    float _left;

    /// <summary>The fewest windows that were open since it began: a window over which it was used does not hold it up.</summary>
    int _windows;

    public CompassHint(
        ILevel level,
        IWindowFactory windowFactory,
        IGlobalWindowFactory? questions,
        ISound sound,
        Camera camera,
        Settings settings,
        [Optional] IReadOnlyList<HintButton> hintButtons
    )
    {
        (_level, _windowFactory, _questions) = (level, windowFactory, questions);
        (_sound, _camera, _settings) = (sound, camera, settings);
        _hintButton = hintButtons.FirstOrDefault(static button => button.GetHintType() == HintType.Compass);
    }

    public bool IsActive => _facade != null;

    public void Use()
    {
        _left = _settings.Duration;
        _windows = _windowFactory.ActiveWindowsCount;
        _facade = _settings.Template.Create().Get<CompassHintFacade>()!;
        _facade.ShowAnimation(_camera);
        _hintButton?.ActiveProgress();
        FindItem(null);
        Show();
    }

    void ITickable.Tick()
    {
        if (_facade == null)
            return;
        _windows = Math.Min(_windows, _windowFactory.ActiveWindowsCount);
        if (_windowFactory.ActiveWindowsCount > _windows || _questions is { ActiveWindowsCount: > 0 })
            return;
        _left -= Time.Delta;
        if (_left > 0)
            Show();
        else
            Deactivate();
    }

    public void Dispose() => Deactivate();

    void Show()
    {
        _hintButton?.SetProgress(_left, _settings.Duration);
        if (_item != null)
            _facade?.PointTo(_item.Icon.Bounds.Centre);
    }

    /// <summary>Also called when the item to which it points is found. That one is not among the hidden ones any more.</summary>
    void FindItem(IPickableItem? found)
    {
        Forget();
        _item = _level.GetHiddenItems().GetNearItem(_camera.Transform.Position);
        if (_item == null)
        {
            Deactivate();
            return;
        }
        _item.Pick += FindItem;
        _sound.Play(Tick);
    }

    void Forget()
    {
        if (_item != null)
            _item.Pick -= FindItem;
        _item = null;
    }

    void Deactivate()
    {
        if (_facade == null)
            return;
        Forget();
        _hintButton?.DisableProgress();
        if (_facade.Exists())
            _facade.HideAnimation();
        _facade = null;
    }

    public sealed class Settings
    {
        public Template Template = CompassHintFacade.Template;

        /// <summary>Seconds of one use.</summary>
        public float Duration = 20;
    }
}
