using Code.Airplane;
using Code.Main.RemoteContent;

namespace Code.UI.Event.Popup;

/// <summary>A door of a calendar: closed, open to whoever taps it, chosen or done.</summary>
public sealed class EventButton(
    IEventLevelPickerEditor picker,
    IEventProgress progress,
    EventData season,
    CoreConfig order,
    IAssetsProvider assets,
    EventButtonFacade facade
) : IEventButton, IInitializable, IDisposable
{
    /// <summary>The calendar has been there since then, and comes again each year with all doors that have opened.</summary>
    static readonly DateTime FirstDay = new(2024, 12, 1);

    readonly LevelDescriptor? _level = order.GetLevelByUid(facade.LevelUID);
    State _state;
    IProvisionOpHandle? _picture;

    public enum State
    {
        None,
        Disabled,
        Enabled,
        Selected,
        Completed,
    }

    bool IsWon => season.IsWon(progress.GetData(_level!.ID));

    public int GetOpenDay() => facade.OpenDay;

    public bool IsEnable() => _state == State.Enabled;

    public int CompareTo(IEventButton? other) => (other?.GetOpenDay() ?? 0).CompareTo(GetOpenDay());

    public void Initialize()
    {
        ShowFound();
        Rest();
    }

    public void Dispose()
    {
        Leave();
        _picture?.Dispose();
    }

    public void ChangeState(State state)
    {
        Leave();
        _state = state;
        Enter();
    }

    void Enter()
    {
        switch (_state)
        {
            case State.Disabled:
                facade.Enable.IsActive = facade.Disable.IsActive = true;
                break;
            case State.Enabled:
                facade.Button.Clicked += Select;
                facade.Enable.IsActive = true;
                break;
            case State.Completed:
                facade.Button.Clicked += Select;
                facade.Complete.IsActive = true;
                break;
            case State.Selected:
                ShowPicture();
                facade.Select.IsActive = true;
                facade.Animation.Play();
                picker.SetSelectUID(facade.LevelUID);
                // Only now, so that it does not hear of itself.
                picker.ChangeLevel += Rest;
                break;
        }
    }

    void Leave()
    {
        facade.Button.Clicked -= Select;
        picker.ChangeLevel -= Rest;
        facade.Enable.IsActive = facade.Disable.IsActive = facade.Select.IsActive = facade.Complete.IsActive = false;
    }

    void Select() => ChangeState(State.Selected);

    void Rest(string chosen = "") =>
        ChangeState(
            _level == null || Time.Today < FirstDay.AddDays(facade.OpenDay - 1) ? State.Disabled
            : IsWon ? State.Completed
            : State.Enabled
        );

    void ShowFound()
    {
        int found = _level == null || IsWon ? 0 : progress.GetData(_level.ID).FindsIn(season.Loop).Count;
        facade.Found.Text = $"{found}/{_level?.ItemsCount}";
        facade.Found.Transform.Parent!.Object.IsActive = found > 0;
    }

    void ShowPicture() => _picture ??= assets.LoadLevelPreview(_level!).ProvideTo(facade.Picture);
}
