namespace Code.Airplane;

/// <summary>Puts up a button for each event that is on while the home screen opens.</summary>
/// <param name="root">Where the buttons hang.</param>
/// <param name="active">The events that the configuration allows.</param>
/// <param name="isCard">Whether the layout shows them as rows.</param>
public sealed class EventController(
    Container container,
    IAddressablesService content,
    Transform root,
    EventController.Settings settings,
    IReadOnlyList<Event> active,
    bool isCard
) : IEventController, IInitializable, IDisposable
{
    readonly CancellationTokenSource _life = new();
    readonly List<IInstantiationOperation> _operations = [];
    readonly Dictionary<Event, EventButton> _buttons = [];

    public void Initialize()
    {
        foreach (var data in settings.Events)
            if (active.Contains(data.Event) && data.Start < Time.Today && Time.Today < data.End)
                PutUp(data);
    }

    public void TriggerEvent(Event kind)
    {
        if (_buttons.TryGetValue(kind, out var button) && button.Exists())
            button.Open();
    }

    public void Dispose()
    {
        _life.CancelAndDispose();
        foreach (var operation in _operations)
            operation.Dispose();
        _operations.Clear();
    }

    void PutUp(EventData data)
    {
        var token = _life.Token;
        var operation = content.InstantiateAsync(isCard ? data.CardButton : data.Button, root, token);
        _operations.Add(operation);
        operation.OnComplete += done =>
        {
            if (done.Status == AddressableOperationStatus.Succeeded && !token.IsCancellationRequested)
                Fill(done.Result!, data);
        };
    }

    void Fill(SceneObject button, EventData data)
    {
        if (button.Get<TemplateContext>() is { } context)
            context.Installing += own => own.BindInstance(data);
        container.InjectTree(button);
        if (button.Get<EventButton>() is { } tapped)
            _buttons[data.Event] = tapped;
    }

    public sealed record Settings(IReadOnlyList<EventData> Events);
}
