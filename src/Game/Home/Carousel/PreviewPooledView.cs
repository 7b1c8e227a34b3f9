namespace Code.Airplane;

/// <summary>Shows a place of the journey on a card of the carousel.</summary>
public class PreviewPooledView : PooledView
{
    PlacePreview? _preview;

    public LevelFacade Facade { get; set; } = null!;

    public void Construct(ILocalization texts, IAssetsProvider assets, ILevelMode mode, CoreConfig order, Pager pager, IPlay play)
    {
        _preview = new(Facade, texts, assets, mode, order);
        // A card beside the one in front comes to the middle first.
        Facade.ClickObserver.Click += () =>
        {
            if (Facade.Iter == pager.CurrentPage)
                play.Open();
            else
                pager.GoTo(Facade.Iter);
        };
    }

    public override void SetData(PooledData data)
    {
        base.SetData(data);
        var page = (PreviewPooledData)data;
        _preview!.Show(page.Index, page.Level);
    }

    protected override void OnDestroyed() => _preview?.Dispose();
}
