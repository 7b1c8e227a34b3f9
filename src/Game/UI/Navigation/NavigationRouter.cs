namespace Code.UI.Element;

/// <summary>Makes the windows of the tabs, and shows one of them.</summary>
public sealed class NavigationRouter(IWindowFactory factory, IReadOnlyList<NavigationTab> tabs, NavigationBar bar, Transform root)
    : IAsyncInitializable
{
    readonly List<NavigationTarget> _targets = [];

    NavigationTarget? _openedTarget;

    public string? OpenedID => _openedTarget?.ID;

    public Task InitializeAsync(CancellationToken ct, IProgress<float>? progress)
    {
        foreach (var tab in tabs)
            Create(tab);
        return Task.CompletedTask;
    }

    public void Open(string id)
    {
        if (id == OpenedID)
            return;
        _openedTarget = _targets.Find(target => target.ID == id);
        foreach (var target in _targets)
            if (target == _openedTarget)
                target.Open();
            else
                target.Close();
    }

    /// <summary>All tabs are made with the home screen. If one of them fails, the player still gets to the others.</summary>
    void Create(NavigationTab tab)
    {
        try
        {
            var window = factory.CreateWindow(tab.Window, root);
            var target = window.Get<NavigationTarget>() ?? window.Add<NavigationTarget>();
            target.ID = tab.ID;
            _targets.Add(target);
        }
        catch (Exception error) when (tab != tabs[0])
        {
            Log.Error($"The tab '{tab.ID}' is left out: {error}");
            bar.Remove(tab.ID);
        }
    }
}
