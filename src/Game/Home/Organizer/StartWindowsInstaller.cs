using GameMode = Code.Data.Path.RemoteConfig.GameMode;
using Keys = Code.Data.Path.RemoteConfig.Keys;

namespace Code.Airplane;

/// <summary>Binds who wants to open a window when the player comes home. Modes add their own.</summary>
sealed class StartWindowsInstaller : InstallerBase
{
    static readonly Window[] Common = [Window.DoubleIntro, Window.BWIntro, Window.PvPIntro, Window.Spin, Window.ProfileHighlight];

    readonly CommonRemoteData _presents = CommonRemoteData.Read();

    [Inject]
    readonly WindowsLibrary _library = null!;

    public override void InstallBindings()
    {
        var windows = StartWindows.Read();
        Container.BindInstance(windows);
        Container.BindInterfaces<SessionViewer>().AsSingle();
        Container.BindInterfaces<OfferRequestData>().AsSingle();
        foreach (var window in Common.Where(IsOfUse))
            if (windows.Find(window) is { } rules)
                Container.BindInterfaces<CommonOfferRequest>().AsCached().WithArguments(rules, window);
        if (_presents.RewardData.Rewards.Length > 0 && windows.Find(Window.DailyReward) is { } gifts)
            Container.BindInterfaces<GiftRequest>().AsSingle().WithArguments(gifts);
    }

    /// <summary>Nobody hears of what the game does not have.</summary>
    bool IsOfUse(Window window) =>
        window switch
        {
            Window.Spin => _presents.SpinItems.Count > 0,
            Window.ProfileHighlight => AppHost.RemoteConfig.Get<bool>(Keys.ProfileEnable),
            Window.DoubleIntro or Window.BWIntro => AppHost.RemoteConfig.Get<int>(Keys.IsEnableAdditionalMode) != 0,
            Window.PvPIntro => _library.Has(window)
                && AppHost.RemoteConfig.Get<string>(Keys.GameMode) is GameMode.PvPv1 or GameMode.Both,
            _ => true,
        };
}
