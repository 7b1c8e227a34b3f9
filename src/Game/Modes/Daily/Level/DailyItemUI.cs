namespace Code.Daily.UI;

/// <summary>The cell of one thing. There is nothing to count on it.</summary>
static class DailyItemUI
{
    public static readonly Template Template = new("elements/level/daily_item", Build, rectangle: true);

    static void Build(SceneObject root)
    {
        ItemUI.Build(root);
        var look = root.Get<ItemUI>()!.Look;
        look.Pill.IsActive = false;
        look.Pill = look.Object.Layer("No count");
        Sheet.Lay(look.Item.Rect, Place.Around(ItemUI.Width / 2, ItemUI.Height / 2 - 6, 124, 124));
    }
}
