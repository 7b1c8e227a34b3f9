using Code.Services.LateInitializeService;
using Code.UI.Windows;

namespace Code.UI.Element;

/// <summary>Makes the windows of the tabs, and shows one of them.</summary>
public sealed class NavigationRouter(
    IWindowFactory factory,
    IReadOnlyList<NavigationTab> tabs,
    NavigationBar bar,
    Transform root
) : IAsyncInitializable
{
    readonly Dictionary<string, SceneObject> _targets = [];

    public Task InitializeAsync(CancellationToken ct, IProgress<float>? progress)
    {
        foreach (var tab in tabs)
            Create(tab);
        return Task.CompletedTask;
    }

    public void Open(string id)
    {
        foreach (var (target, window) in _targets)
            window.IsActive = target == id;
    }

    /// <summary>All tabs are made with the home screen. If one of them fails, the player still gets home, and to the others.</summary>
    void Create(NavigationTab tab)
    {
        try
        {
            _targets[tab.ID] = factory.CreateWindow(tab.Window, root);
        }
        catch (Exception error) when (tab != tabs[0])
        {
            Log.Error($"The tab '{tab.ID}' is left out: {error}");
            bar.Remove(tab.ID);
        }
    }
}
