using Code.Airplane;

namespace Code.UI.Event.Popup;

/// <summary>
/// The window of a calendar. The button that plays the level behind a door appears with the first one that is open.
/// </summary>
public sealed class EventWindow(
    CoreConfig order,
    EventStarter starter,
    EventData season,
    IEventLevelPicker picker,
    EventWindowFacade facade
) : IInitializable, IDisposable
{
    public void Initialize()
    {
        facade.Play.Clicked += StartLevel;
        facade.Close.Clicked += CloseWindow;
        picker.ChangeLevel += ShowPlay;
    }

    public void Dispose()
    {
        facade.Play.Clicked -= StartLevel;
        facade.Close.Clicked -= CloseWindow;
        picker.ChangeLevel -= ShowPlay;
    }

    void ShowPlay(string uid)
    {
        picker.ChangeLevel -= ShowPlay;
        facade.Play.Object.IsActive = true;
    }

    void StartLevel() => starter.Play(order.GetLevelByUid(picker.GetSelectUID()!)!, season);

    void CloseWindow() => facade.PopUp.Close();
}

public sealed class EventWindowFacade : Component
{
    public PopUp PopUp = null!;

    public Button Close = null!,
        Play = null!;
}
