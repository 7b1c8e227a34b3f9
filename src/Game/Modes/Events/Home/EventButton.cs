namespace Code.Airplane;

/// <summary>
/// The button of an event on the home screen. It shows how much of the event is done, opens its window, and goes when it is over.
/// </summary>
public class EventButton : Component
{
    Container _container = null!;
    EventData _data = null!;
    IWindowFactory _windows = null!;

    public Button Button = null!;

    /// <summary>What it opens, if the window has no number.</summary>
    public IWindowReference? EventWindow;

    /// <summary>The levels of the event.</summary>
    public string[] LevelIDs = [];

    /// <summary>Shows how much is done, from 0 to 1.</summary>
    public Action<float> Progress = static _ => { };

    /// <summary>Those of the levels that the content has.</summary>
    protected IReadOnlyList<LevelDescriptor> Levels { get; private set; } = [];

    protected EventData Data => _data;

    public void Construct(Container container, EventData data, IWindowFactory windows, IEventProgress progress, CoreConfig order)
    {
        (_container, _data, _windows) = (container, data, windows);
        Levels = [.. LevelIDs.Select(order.GetLevelByUid).OfType<LevelDescriptor>()];
        if (Levels.Count > 0)
            Progress(GetDone(progress));
    }

    public virtual void Open() => _windows.CreateWindow(EventWindow!, _container, includeSafeArea: true, _data);

    public void EndEvent() => Object.Destroy();

    protected void Open(Window window) => _windows.CreateWindow(window, includeSafeArea: true, _data);

    protected virtual float GetDone(IEventProgress progress) =>
        Levels.Count(level => _data.IsWon(progress.GetData(level.ID))) / (float)Levels.Count;

    protected override void OnEnabled() => Button.Clicked += Open;

    protected override void OnDisabled() => Button.Clicked -= Open;
}
