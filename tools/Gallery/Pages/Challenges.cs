using Code.UI.Windows;

namespace Roamly.Gallery.Showing;

/// <summary>All challenges at once. The game ships with a tab that leads from groups to their levels.</summary>
static class Challenges
{
    public static void Build(SceneObject page) => Breaks.Level.Value.FillAsync(page, Window.ChallengeScrollTab).Forget();
}
