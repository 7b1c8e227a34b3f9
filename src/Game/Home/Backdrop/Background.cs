namespace Code.Airplane;

/// <summary>Lets the view behind the tabs appear. It is drawn on other threads while the curtain is still closed.</summary>
public sealed class Background(BackgroundHandler views, INavigator navigator) : IAsyncInitializable, IDisposable
{
    bool _isDrawn;

    /// <summary>Ends when it is there.</summary>
    public Task Ready { get; private set; } = Task.CompletedTask;

    /// <summary>Whether something else is where the guest would lie.</summary>
    public bool IsBerthTaken
    {
        get;
        set
        {
            field = value;
            Show(navigator.OpenedID);
        }
    }

    public Task InitializeAsync(CancellationToken ct, IProgress<float>? progress)
    {
        navigator.OnOpened += Show;
        return Ready = AppearAsync();
    }

    public void Dispose() => navigator.OnOpened -= Show;

    /// <summary>Home is home without a view, too.</summary>
    async Task AppearAsync()
    {
        try
        {
            await Step.All([.. views.All.Select(static view => view.Prepare())]);
            _isDrawn = true;
            Show(navigator.OpenedID);
        }
        catch (Exception error) when (error is not OperationCanceledException)
        {
            Log.Unhandled(error);
        }
    }

    void Show(string? tab)
    {
        if (!_isDrawn || !views.Harbour.Exists())
            return;
        var shown = tab is null or Path.UI.Tabs.Home ? views.Home : views.Harbour;
        foreach (var view in views.All)
            view.Object.IsActive = view == views.Guest ? shown == views.Harbour && !IsBerthTaken : view == shown;
    }
}
