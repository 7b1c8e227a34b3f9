using Code.UI.Windows;

namespace Code.Airplane;

/// <summary>Binds who wants to open a window when the player comes home. Modes add their own.</summary>
sealed class StartWindowsInstaller : InstallerBase
{
    static readonly Window[] Common =
    [
        Window.DoubleIntro,
        Window.BWIntro,
        Window.PvPIntro,
        Window.DailyReward,
        Window.Spin,
        Window.ProfileHighlight,
    ];

    public override void InstallBindings()
    {
        var windows = StartWindows.Read();
        Container.BindInstance(windows);
        Container.BindInterfaces<SessionViewer>().AsSingle();
        Container.BindInterfaces<OfferRequestData>().AsSingle();
        foreach (var window in Common)
            if (windows.Find(window) is { } rules)
                Container.BindInterfaces<CommonOfferRequest>().AsCached().WithArguments(rules, window);
    }
}
