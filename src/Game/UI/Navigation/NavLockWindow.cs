namespace Code.UI.Element;

static class NavLockWindow
{
    public static readonly Template Template = new("windows/nav_lock", Build);

    static void Build(SceneObject root)
    {
        Sheet.AsScreen(root);
        var place = NavLockBarFacade.AtTheLeft;
        var bubble = root.Image(new Art.Tooltip(), place);
        bubble.Object.Image(Art.Icons.Lock, 64, place.MidY - 2, 78);
        root.Add<NavLockBarFacade>(tip =>
        {
            (tip.Bubble, tip.FadeGroup) = (bubble, root.Add<CanvasGroup>());
            tip.Name = bubble.Object.Label(Words.Plain(""), 290, place.MidY - 22, 40, room: 340);
            tip.Description = bubble.Object.Label(
                Words.Plain(""),
                290,
                place.MidY + 24,
                34,
                Art.Role.SemiBold,
                Art.Palette.InkSoft,
                room: 340
            );
        });
    }
}
