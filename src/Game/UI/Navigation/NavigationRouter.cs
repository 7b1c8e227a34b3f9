using Code.Services.LateInitializeService;
using Code.UI.Windows;

namespace Code.UI.Element;

/// <summary>Makes the windows of the tabs, and shows one of them.</summary>
public sealed class NavigationRouter(IWindowFactory factory, IReadOnlyList<NavigationTab> tabs, Transform root)
    : IAsyncInitializable
{
    readonly Dictionary<string, SceneObject> _targets = [];

    public Task InitializeAsync(CancellationToken ct, IProgress<float>? progress)
    {
        foreach (var tab in tabs)
            _targets[tab.ID] = factory.CreateWindow(tab.Window, root);
        return Task.CompletedTask;
    }

    public void Open(string id)
    {
        foreach (var (target, window) in _targets)
            window.IsActive = target == id;
    }
}
