namespace Code.UI.Element;

/// <summary>The choice of a player without lives: a short clip and on they go, or home.</summary>
public sealed class CoreNoLifeView : Component, IDialog
{
    /// <summary>Milliseconds after which a clip surely covers the screen.</summary>
    const int Covered = 600;

    public PopUp PopUp = null!;

    public Button MoreLife = null!,
        Exit = null!;

    public string Placement = Path.Ads.Placements.Rewarded.MoreLifeCore;

    CanvasGroup _group = null!;
    IWindowFactory _factory = null!;
    IRewarded _rewarded = null!;
    Action? _onAccept,
        _onDeny;

    /// <summary>Counts the clips that were asked for: only the answer to the last one matters.</summary>
    int _request;

    public void Construct(IRewarded rewarded, IWindowFactory factory) => (_rewarded, _factory) = (rewarded, factory);

    public void SetAcceptCallback(Action? onAccept) => _onAccept = onAccept;

    public void SetDenyCallback(Action? onClose) => _onDeny = onClose;

    protected override void OnCreated() => _group = Object.Add<CanvasGroup>();

    protected override void OnEnabled()
    {
        MoreLife.Clicked += OnMoreLifeClick;
        Exit.Clicked += OnExitClick;
    }

    protected override void OnDisabled()
    {
        MoreLife.Clicked -= OnMoreLifeClick;
        Exit.Clicked -= OnExitClick;
        _request++;
    }

    void OnMoreLifeClick()
    {
        int request = ++_request;
        _rewarded.ShowRewarded(
            Placement,
            result =>
            {
                if (request == _request)
                    Answer(result);
            }
        );
        HideAsync(request).Forget();
    }

    /// <summary>Behind the clip, so that the window does not flash up again when the player has earned what it offers.</summary>
    async Task HideAsync(int request)
    {
        await Step.RealDelay(Covered);
        if (request == _request && this.Exists())
            _group.Alpha = 0;
    }

    void OnExitClick() => Leave(_onDeny);

    void Answer(RewardedResult result)
    {
        if (result == RewardedResult.Successful)
        {
            Leave(_onAccept);
            return;
        }
        int request = ++_request;
        _group.Alpha = 1;
        _factory.Explain(
            result,
            () =>
            {
                if (request == _request)
                    OnMoreLifeClick();
            }
        );
    }

    void Leave(Action? choice)
    {
        OnDisabled();
        PopUp.Answer(choice);
    }
}
