namespace Code.Airplane;

/// <summary>Turns the pages with the arrows. There is no way back from the first place.</summary>
public sealed class ScrollButton(ScrollFacade facade, Pager pager) : IInitializable, IDisposable
{
    const float FadeDuration = .2f;

    Tween? _fade;

    public void Initialize()
    {
        facade.PreviousButton.Clicked += pager.Previous;
        facade.NextButton.Clicked += pager.Next;
        pager.PageChanged += Refresh;
        Refresh(pager.CurrentPage);
    }

    public void Dispose()
    {
        pager.PageChanged -= Refresh;
        _fade?.Complete();
    }

    void Refresh(int page)
    {
        bool isShown = page > 0;
        if (facade.PreviousButton.IsInteractable == isShown)
            return;
        facade.PreviousButton.IsInteractable = facade.PreviousButtonGroup.TakesHits = isShown;
        _fade?.Kill();
        _fade = facade.PreviousButtonGroup.FadeTo(isShown ? 1 : 0, FadeDuration);
    }
}
