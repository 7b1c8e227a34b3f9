namespace Code.Difference;

/// <summary>A player without lives may watch a clip for another one, or go home. No clip changes nothing.</summary>
public sealed class DifferenceNoLifeView : Component
{
    const string GetLife = "get_life",
        GoToMenu = "go_to_menu";

    /// <summary>So few differences are missing that it is worth saying.</summary>
    const int Few = 3;

    DifferenceConfig _config = null!;
    ISceneLoader _sceneLoader = null!;
    IInterstitialPresenter _interstitialPresenter = null!;
    IRewarded _rewarded = null!;
    IHealthEditor _healthEditor = null!;

    /// <summary>Counts the clips that were asked for: only the answer to the last one matters.</summary>
    int _request;

    public PopUp PopUp = null!;

    public Button MoreLife = null!,
        Exit = null!;

    public Label Heading = null!;

    /// <summary>Says how many differences are left.</summary>
    public Label Left = null!;

    public void Construct(
        DifferenceConfig config,
        ISceneLoader sceneLoader,
        IInterstitialPresenter interstitialPresenter,
        IRewarded rewarded,
        IHealthEditor healthEditor,
        IDifferenceItems items,
        ILocalization texts
    )
    {
        (_config, _sceneLoader, _interstitialPresenter) = (config, sceneLoader, interstitialPresenter);
        (_rewarded, _healthEditor) = (rewarded, healthEditor);
        int left = items.ActiveCount;
        texts.Write(Heading, left <= Few ? "ui_so_close" : "ui_keep_looking");
        texts.Write(Left, left <= Few ? "ui_differences_left" : "ui_many_differences_left", left);
    }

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
        Report(GetLife);
        int request = ++_request;
        _rewarded.ShowRewarded(
            Path.Ads.Placements.Rewarded.DifferenceAddLife,
            result =>
            {
                if (result == RewardedResult.Successful && request == _request)
                    Leave(() => _healthEditor.AddHeal(1));
            }
        );
    }

    void OnExitClick()
    {
        _interstitialPresenter.ShowInterstitial(Path.Ads.Placements.Interstitial.DifferenceClose);
        Report(GoToMenu);
        Leave(() => _sceneLoader.LoadMenu().Forget());
    }

    void Leave(Action choice)
    {
        OnDisabled();
        PopUp.Answer(choice);
    }

    void Report(string action) =>
        AppHost
            .Analytics.CreateEvent(Path.Analytic.Event.DifferenceLose)
            .AddParameter(Path.Analytic.Parameter.DifferenceLevel, _config.GetUid())
            .AddParameter(Path.Analytic.Parameter.Action, action)
            .Send();
}
