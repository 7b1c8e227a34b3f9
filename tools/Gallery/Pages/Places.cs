namespace Roamly.Gallery.Showing;

/// <summary>The places of the journey as a strip: short swipes lead to the next one, long ones further.</summary>
static class Places
{
    public static void Build(SceneObject page)
    {
        Breaks.Level.Value.ShowPlacesAsync(page.Group("Strip", (0, 560, Art.Vista.Column, 760))).Forget();
        page.Label("Swipe them, or turn the wheel", 540, 1400, 38, Art.Role.OutlineMedium);
    }
}
