namespace Code.Tutorial;

/// <inheritdoc cref="IHintFocus"/>
public sealed class HintFocus(
    IWindowFactory windows,
    IElementFactory elements,
    ICameraMover mover,
    IPickObserver picks,
    ILevel level,
    IItemPickAnimation flights,
    IConsumables stock,
    ITutorialStateEditor tutorial,
    IWinObserver winObserver,
    ILifeEditor? lives,
    OnboardingAnalytic report,
    GameUI hud,
    HintFocus.Settings settings,
    CameraMover.Settings limits
) : Lesson(winObserver, hud, lives), IHintFocus
{
    IInstantiationOperation? _mask;
    bool _holdsCamera,
        _awaitsPraise;

    public void Activate() =>
        Run(async ct =>
        {
            // If the shop sells no magnifiers, they have no button, and there is nothing to show.
            bool hasMagnifier = Hud.Hint is { Object.IsActive: true };
            if (hasMagnifier)
            {
                await FindAlone(level, ct);
                await flights.WaitAllAnimation(ct);
                await PointAt(Hud.Hint!, ct);
            }
            Hud.Setup();
            tutorial.MarkAsComplete();
            if (hasMagnifier)
                await Praise(ct);
            Lives?.Start();
            report.Complete();
            // The guide had brought the camera so much nearer for the first find.
            if (hasMagnifier)
                await mover.Grow(limits.DefaultZoom - limits.ZoomMin, settings.ZoomDuration).Of(this).WaitForEnd(ct);
            End();
        });

    /// <summary>A find that wins the level ends the lessons without more words.</summary>
    protected override void GiveBack()
    {
        Tween.KillAll(this);
        Remove(ref _mask);
        ReleaseCamera();
        if (_awaitsPraise && IsWon)
            report.Complete();
        _awaitsPraise = false;
    }

    async Task PointAt(Button magnifier, CancellationToken ct)
    {
        (mover.Update, _holdsCamera) = (false, true);
        if (stock.GetHintCount(HintType.Magnifier) == 0)
            stock.AddHints(HintType.Magnifier, 1, HintPrice.Free);
        Hud.Bring(magnifier);
        _mask = elements.Instantiate(settings.HintMaskReference, Hud.Transform);
        ViewOf<HintFocusFacade>(_mask).Show(magnifier.Rect);
        await Pressed(magnifier, ct);
    }

    /// <summary>The magnifier has begun its own show. When its thing is found, and has landed, the guide is content.</summary>
    async Task Praise(CancellationToken ct)
    {
        _awaitsPraise = true;
        bool isFound = false;
        picks.Pick += Find;
        try
        {
            await _mask!.Result!.Get<HintFocusFacade>()!.Group.FadeTo(0, settings.FadeDuration).WaitForEnd(ct);
            Remove(ref _mask);
            await Step.Until(() => isFound, ct);
        }
        finally
        {
            picks.Pick -= Find;
        }
        ReleaseCamera();
        await flights.WaitAllAnimation(ct);
        await Step.Until(static () => App.Current.Input.Touches.Count == 0, ct);
        var window = windows.CreateWindow(Window.TutorialFocusComplete, includeSafeArea: false);
        await Pressed(window.Get<Popup>()!.Close, ct);
        _awaitsPraise = false;

        void Find(IPickableItem item) => isFound = true;
    }

    void ReleaseCamera()
    {
        if (_holdsCamera)
            mover.Update = true;
        _holdsCamera = false;
    }

    public sealed class Settings
    {
        public ContentReference HintMaskReference = new(HintFocusFacade.Template.Key);

        /// <summary>Seconds in which the camera steps back at the end.</summary>
        public float ZoomDuration = .6f;

        /// <summary>Seconds in which the dusk gives way to that of the magnifier.</summary>
        public float FadeDuration = .3f;
    }
}
