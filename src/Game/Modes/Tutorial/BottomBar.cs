namespace Code.Tutorial;

/// <inheritdoc cref="IBottomBar"/>
public sealed class BottomBar(
    IElementFactory elements,
    IModeDescribe modeDescribe,
    IHintFocus hintFocus,
    ScrollBarFacade tray,
    ILevel level,
    IItemPickAnimation flights,
    IWinObserver winObserver,
    ILifeEditor? lives,
    GameUI hud,
    Prefs prefs,
    BottomBar.Settings settings,
    CoreTutorialInstaller.Lessons lessons
) : Lesson(winObserver, hud, lives), IBottomBar
{
    IInstantiationOperation? _overlay;

    public void Show() =>
        Run(async ct =>
        {
            await FindAlone(level, ct);
            await flights.WaitAllAnimation(ct);
            _overlay = elements.Instantiate(settings.Template, Hud.TutorialRoot);
            var overlay = ViewOf<BottomBarFacade>(_overlay);
            overlay.Show(tray.Tray);
            await Pressed(overlay.Background, ct);
            prefs.CompleteBottomBarTutor();
            End();
            if (lessons.Rule)
                modeDescribe.Show();
            else
                hintFocus.Activate();
        });

    protected override void GiveBack() => Remove(ref _overlay);

    public sealed class Settings
    {
        public ContentReference Template = new(BottomBarFacade.Template.Key);
    }
}
