namespace Code.Airplane;

/// <summary>
/// Lets the journey go on for ever: near the end of the pages another pass is put behind them, and far from it the last one is
/// taken away again.
/// </summary>
public sealed class Scroll(
    IAirplane airplane,
    PooledScrollRectGridController controller,
    PreviewPooledDataProvider provider,
    Pager pager,
    CompleteAnimation.Settings show,
    Container container
) : IScroll, IInitializable
{
    /// <summary>So many pages there are at least behind the one in front.</summary>
    const int Ahead = 3;

    readonly float _speed = pager.TransitionSpeed;

    public bool Update { get; set; } = true;

    public void Initialize()
    {
        controller.Open(container);
        int start = airplane.GetStartLevelIter();
        Increase(start);
        pager.ForcedToPage += _ => controller.UpdateContent();
        pager.StartingPage = start;
        pager.MoveToStartingPage();
        pager.PageChanged += Refresh;
    }

    public void GoBackTo(int iter)
    {
        Update = false;
        pager.StartingPage = iter;
        pager.MoveToStartingPage();
    }

    public async Task GoOn(CancellationToken ct)
    {
        pager.TransitionSpeed = show.ScrollSpeed;
        pager.Next();
        await Step.Delay((int)(1000 * show.MoveTime), ct);
    }

    public void End()
    {
        pager.TransitionSpeed = _speed;
        Update = true;
    }

    public async Task<LevelFacade> GetLevel(int iter, CancellationToken ct)
    {
        while (true)
        {
            foreach (var cell in controller.ActiveElements)
                if (cell is PreviewPooledView { Facade: var card } && card.Iter == iter)
                    return card;
            await Step.NextFrame(ct);
        }
    }

    public void Refresh(int page)
    {
        if (Update)
            airplane.SetStartLevelIter(page);
        int count = controller.GetDataCount(),
            last = Math.Max(page, controller.LastSeen);
        if (count > provider.LoopSize && last <= count - provider.LoopSize - Ahead)
            controller.DecreaseData(provider.LoopSize);
        else
            Increase(page);
    }

    void Increase(int page)
    {
        for (int count; page >= (count = controller.GetDataCount()) - Ahead; )
            controller.IncreaseData(provider.GetLoop(count));
    }
}
