namespace Code.Airplane;

/// <summary>Shows one place after the other on a card of the list. A tap starts it, if the player has come there.</summary>
public sealed class CardElement : Component, IElement
{
    PlacePreview? _preview;
    ICompleteReader _reader = null!;
    FoundReader _found = null!;

    public CardFacade Facade { get; set; } = null!;

    public void Construct(
        ILocalization texts,
        IAssetsProvider assets,
        ILevelMode mode,
        CoreConfig order,
        ICompleteReader reader,
        FoundReader found,
        PlaceStarter starter
    )
    {
        (_reader, _found) = (reader, found);
        _preview = new(Facade, texts, assets, mode, order);
        Facade.ClickObserver.Click += () =>
        {
            if (reader.IsUnlocked(Facade.Iter))
                starter.Open(Facade.Iter, isLocked: false);
        };
    }

    public int GetIter() => Facade.Iter;

    public void ChangeElement(IElementData data, int iter)
    {
        _preview!.Show(iter, ((CardElementData)data).Descriptor);
        Facade.SetComplete(_reader.IsCompleted(iter));
        Facade.SetReached(_reader.IsCompleted(iter) || _reader.IsUnlocked(iter));
        var (found, all) = _found.At(iter);
        Facade.Counter.Text = Facade.StampLabel.Text = $"{found}/{all}";
    }

    protected override void OnDestroyed() => _preview?.Dispose();
}
