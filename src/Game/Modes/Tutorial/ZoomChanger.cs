namespace Code.Tutorial;

/// <inheritdoc cref="IZoomChanger"/>
public sealed class ZoomChanger(
    ICameraReader reader,
    ICameraMover mover,
    IWindowFactory windows,
    IElementFactory elements,
    IBottomBar bottomBar,
    IWinObserver winObserver,
    ILifeEditor? lives,
    GameUI hud,
    Prefs prefs,
    CameraMover.Settings limits,
    ZoomChanger.Settings settings
) : Lesson(winObserver, hud, lives), IZoomChanger
{
    const float Noticeable = .01f;

    /// <summary>How far the player must be able to step back, as a share of the view.</summary>
    const float Room = 1.3f;

    IInstantiationOperation? _signs;

    public void Show() =>
        Run(async ct =>
        {
            // Whoever comes back to the level sees all of it, and would turn the wheel in vain.
            if (reader.GetZoom() > limits.ZoomMin * Room)
                await mover.Grow(limits.ZoomMin - reader.GetZoom(), settings.NearDuration).Of(this).WaitForEnd(ct);
            _signs = elements.Instantiate(settings.ZoomTemplate, windows.GetRoot());
            MoveHandAsync(ViewOf<ZoomFacade>(_signs), ct).Forget();
            float zoom = reader.GetZoom();
            await Step.Until(() => MathF.Abs(zoom - reader.GetZoom()) >= Noticeable, ct);
            await Rest(ct);
            prefs.CompleteZoom();
            End();
            bottomBar.Show();
        });

    protected override void GiveBack()
    {
        Tween.KillAll(this);
        Remove(ref _signs);
    }

    /// <summary>Nothing comes up while the player is still at it.</summary>
    async Task Rest(CancellationToken ct)
    {
        var (zoom, since) = (reader.GetZoom(), Time.Now);
        await Step.Until(
            () =>
            {
                if (zoom != reader.GetZoom() || App.Current.Input.Touches.Count > 0)
                    (zoom, since) = (reader.GetZoom(), Time.Now);
                return Time.Now - since >= settings.CompleteDelay;
            },
            ct
        );
    }

    async Task MoveHandAsync(ZoomFacade signs, CancellationToken ct)
    {
        for (int frame = 0; ; frame++)
        {
            signs.Move(frame);
            await Step.Delay((int)(settings.Duration * 1000), ct);
        }
    }

    public sealed class Settings
    {
        public ContentReference ZoomTemplate = new(ZoomFacade.Template.Key);

        /// <summary>Seconds that each picture of the moving hand is shown.</summary>
        public float Duration = .35f;

        /// <summary>Seconds from the end of the step back to that of the lesson.</summary>
        public float CompleteDelay = .3f;

        /// <summary>Seconds in which the camera comes near first, if it is not.</summary>
        public float NearDuration = .6f;
    }
}
