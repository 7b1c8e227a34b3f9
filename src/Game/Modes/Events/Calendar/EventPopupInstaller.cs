namespace Code.UI.Event.Popup;

/// <summary>Composes the window of a calendar. Its doors must know their states before one of them is chosen.</summary>
sealed class EventPopupInstaller(EventWindowFacade window, IReadOnlyList<EventButtonFacade> buttons) : InstallerBase
{
    public override void InstallBindings()
    {
        Container.BindInterfaces<EventWindow>().AsSingle().WithArguments(window);
        Container.BindInterfaces<EventLevelPicker>().AsSingle();
        foreach (var button in buttons)
            Container.BindInterfaces<EventButton>().AsCached().WithArguments(button);
        Container.BindInterfaces<EventSelectFinder>().AsSingle();
    }
}
