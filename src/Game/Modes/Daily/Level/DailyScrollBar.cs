namespace Code.Daily.UI;

/// <summary>
/// The strip of a daily picture: a cell for each thing, since all are of one kind. Whatever is found, the first open cell is
/// ticked off and slides behind the others.
/// </summary>
public sealed class DailyScrollBar(ILevel level, IItems items, ISound sound, ScrollBarFacade facade, ScrollBar.Settings settings)
    : ScrollBar(level, items, sound, facade, settings)
{
    readonly ISound _sound = sound;
    readonly ScrollBarFacade _facade = facade;
    readonly IItems _items = items;

    public override void LateInitialize()
    {
        foreach (var (kind, count) in _items.Instance)
            for (int i = 0; i < count.Total; i++)
                AddCell($"{kind}{i}", kind, i < count.Hidden);
    }

    public override void Play()
    {
        _facade.FitSpacing(Items.Count);
        ShowAnimation();
    }

    public override void RefreshBar(IPickableItem item, int landed = 1)
    {
        var count = _items.Instance[item.Type];
        _sound.Play(Landed(count.Total - count.Hidden));
        Complete(_facade.Content.Children[0].Object.Get<IItemUI>()!);
    }
}
