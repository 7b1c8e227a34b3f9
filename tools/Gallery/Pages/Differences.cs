using Code.UI.Windows;

namespace Roamly.Gallery.Showing;

/// <summary>All levels with differences as cards. The game shows only the next one.</summary>
static class Differences
{
    public static void Build(SceneObject page) => Breaks.Level.Value.FillAsync(page, Window.DifferenceScrollTab).Forget();
}
