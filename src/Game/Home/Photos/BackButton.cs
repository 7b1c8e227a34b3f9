namespace Code.Airplane;

/// <summary>Leads back to the place to which the player has come.</summary>
public sealed class BackButton : Component
{
    Pager _pager = null!;
    IProgress _progress = null!;
    IScroll _scroll = null!;

    public void Construct(Pager pager, IProgress progress, IScroll scroll)
    {
        (_pager, _progress, _scroll) = (pager, progress, scroll);
        Object.Get<Button>()!.Clicked += MoveToCurrent;
    }

    void MoveToCurrent()
    {
        // The pages there may have been taken away while the player was far from them.
        _scroll.Refresh(_progress.GetIter());
        _pager.GoTo(_progress.GetIter());
    }
}
