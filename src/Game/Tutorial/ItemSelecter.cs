namespace Code.Tutorial;

/// <inheritdoc cref="IItemSelecter"/>
public sealed class ItemSelecter(
    ICameraMover mover,
    IWindowFactory windows,
    IElementFactory elements,
    IPickObserverUser picks,
    ICoreObserverEditor taps,
    IHintObserverEditor hints,
    ILocalization texts,
    ILevel level,
    IWinObserver winObserver,
    ILifeEditor? lives,
    GameUI hud,
    Camera camera,
    CameraMover.Settings limits,
    ItemSelecter.Settings settings
) : Lesson(winObserver, hud, lives), IItemSelecter
{
    static readonly HintType[] AllHints = [HintType.Magnifier, HintType.Magnet, HintType.Compass, HintType.Timer];

    IPickableItem? _item;
    IInstantiationOperation? _curtain;

    public void Play(IPickableItem item, Action? onComplete, string? localizationKey) =>
        Run(async ct =>
        {
            Freeze(item);
            await Step.Delay((int)(settings.DelayBeforeStart * 1000), ct);
            await FlyTo(item, ct);
            // The settings may have been opened meanwhile. They would lie in the dark.
            await Step.Until(() => windows.ActiveWindowsCount == 0, ct);
            await Lead(item, localizationKey, ct);
            SecondTap.Catch();
            picks.PickObject(item);
            End();
            onComplete?.Invoke();
        });

    protected override void GiveBack()
    {
        if (_item == null)
            return;
        if (_item.Transform.Exists())
            _item.Shine.Stop();
        _item = null;
        Tween.KillAll(this);
        Remove(ref _curtain);
        taps.Play();
        picks.Play();
        foreach (var hint in AllHints)
            hints.StartObserve(hint);
        mover.Update = true;
    }

    /// <summary>Until it is found nothing else can be: no tap counts, neither as a find nor as a miss.</summary>
    void Freeze(IPickableItem item)
    {
        _item = item;
        mover.Update = false;
        item.Shine.Play();
        foreach (var hint in AllHints)
            hints.StopObserve(hint);
        picks.Stop();
        taps.Stop();
    }

    /// <summary>Brings the thing to the middle, or as near to it as the edge of the picture allows.</summary>
    async Task FlyTo(IPickableItem item, CancellationToken ct)
    {
        Vector3 from = camera.Transform.Position,
            to = item.Icon.Bounds.Centre;
        mover.Grow(limits.ZoomMin - limits.DefaultZoom, settings.FocusDuration).Of(this);
        await Tween
            .Value(0, 1, settings.FocusDuration, share => mover.Move(Vector3.Lerp(from, to, share) - camera.Transform.Position))
            .With(Ease.Soft)
            .Of(this)
            .WaitForEnd(ct);
    }

    /// <summary>Shows the thing, and waits until it is pressed.</summary>
    async Task Lead(IPickableItem item, string? localizationKey, CancellationToken ct)
    {
        _curtain = elements.Instantiate(settings.SelectTemplate, windows.GetRoot());
        var curtain = ViewOf<SelectFacade>(_curtain);
        curtain.Show(item, level.GetInstance().GetCollection().Sprites[item.Type], camera);
        if (localizationKey != null)
            curtain.Card.Say(texts, localizationKey, localizationKey + "_why");
        await curtain.Close(Screen.Height / settings.Size, settings.FocusDuration).WaitForEnd(ct);
        await curtain.TouchLabel.FadeTo(1, settings.LabelDuration).WaitForEnd(ct);
        curtain.Elsewhere.Clicked += curtain.Target.Beat;
        await Pressed(curtain.Ring, ct);
    }

    public sealed class Settings
    {
        public ContentReference SelectTemplate = new(SelectFacade.Template.Key);

        /// <summary>Seconds of the flight, and then of the ring that closes.</summary>
        public float FocusDuration = .6f;

        /// <summary>Seconds in which the sign of the hand appears; after them the thing can be pressed.</summary>
        public float LabelDuration = .15f;

        /// <summary>How many of the closed rings are as high as the screen.</summary>
        public float Size = 6.4f;

        /// <summary>Seconds before the camera moves.</summary>
        public float DelayBeforeStart = .4f;
    }
}
