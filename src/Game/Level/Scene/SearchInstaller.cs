using Code.Tutorial;
using Keys = Code.Data.Path.RemoteConfig.Keys;

namespace Code.Installer;

/// <summary>
/// Binds a level in which things are searched, step by step. Its parts begin, work and end in the order of the steps. A mode
/// replaces single steps, never their order; an override that also calls its base binds both.
/// </summary>
public class SearchInstaller : InstallerBase
{
    const string Old = Path.RemoteConfig.ItemPlace.Old;

    [Inject]
    readonly CoinsRemoteData _coins = null!;

    [Inject]
    readonly IProgress _journey = null!;

    [Inject]
    readonly PlaceRequest? _place = null;

    /// <summary>Whether the levels have the magnet and the compass besides the magnifier.</summary>
    protected virtual bool HasAllHints => AppHost.RemoteConfig.Get<string>(Keys.HintAvailable) == Path.RemoteConfig.ALL;

    /// <summary>Whether things lie where the level's author has put them, whatever the configuration says.</summary>
    protected virtual bool IsAsMade => false;

    /// <summary>What the break is called that comes when a kind is complete.</summary>
    protected virtual string GroupPlacement => Path.Ads.Placements.Interstitial.GroupCollected;

    /// <summary>Where the mode keeps what is found beside the journey, if not with the places of the journey.</summary>
    protected virtual IProgress? OwnProgress => null;

    /// <summary>Whether the win brings the player on.</summary>
    protected bool IsJourney => _place?.IsJourney != false;

    /// <summary>Where finds are kept.</summary>
    protected IProgress Progress => IsJourney ? _journey : OwnProgress ?? _journey;

    /// <summary>Whether the window of a won level shows coins.</summary>
    protected bool PaysCoins =>
        _coins.IsEnable || AppHost.RemoteConfig.Get<string>(Keys.WinScreenType) == Path.RemoteConfig.WinScreenType.Coin;

    public sealed override void InstallBindings()
    {
        Container.BindInterfaces<Game>().AsSingle();
        BindLevelSave();
        Container
            .BindInterfacesAndSelf<LevelPicture>()
            .AsSingle()
            .WithArguments(AppHost.RemoteConfig.Get<LevelQuality>(Keys.LevelQuality));
        BindLevelLoader();
        if (_place != null)
            Container.BindInterfaces<BigScaleApplier>().AsSingle();
        BindHints();
        BindItems();
        BindWinObserver();
        BindWinAnimator();
        Container
            .BindInterfaces<CoreFX>()
            .AsSingle()
            .WithArguments(AppHost.RemoteConfig.Get<string>(Keys.MissTouchType) ?? "")
            .Eager();
        BindReport();
        BindFlights();
        BindConfig();
        BindAds();
        BindMore();
    }

    protected virtual void BindLevelSave()
    {
        if (IsJourney)
            Container.BindInterfaces<SaveLevelData>().AsSingle().WithArguments(Progress);
        else
            Container.BindInterfaces<SideSaveLevelData>().AsSingle().WithArguments(Progress);
    }

    /// <summary>What hides in the picture, and what makes the place new when the player comes again.</summary>
    protected virtual void BindLevelLoader()
    {
        Container
            .BindInterfaces<LevelCoreLoader>()
            .AsSingle()
            .WithArguments(
                Progress,
                IsAsMade ? Old : AppHost.RemoteConfig.Get<string>(Keys.LevelItemPlace) ?? Old,
                !IsAsMade && AppHost.RemoteConfig.Get<bool>(Keys.AreHardItemsEnabled)
            );
        Container.BindInterfaces<FakeLevelFlipper>().AsSingle();
    }

    protected virtual void BindHints()
    {
        if (HasAllHints)
        {
            Container.BindInterfacesAndSelf<CompassHint>().AsSingle();
            Container.BindInterfacesAndSelf<MagnetHint>().AsSingle();
        }
        Container.BindInterfacesAndSelf<FocusHint>().AsSingle();
        Container.BindInterfacesAndSelf<Hint>().AsSingle();
    }

    protected virtual void BindItems() => Container.BindInterfaces<Items>().AsSingle();

    protected virtual void BindWinObserver() => Container.BindInterfaces<WinObserver>().AsSingle();

    /// <summary>What a won level brings, and how it is celebrated.</summary>
    protected virtual void BindWinAnimator()
    {
        BindIncome(Path.Coin.Incomes.WinDefault);
        Container.BindInterfaces<WinAnimator>().AsSingle().WithArguments(PaysCoins);
    }

    /// <summary>Lets a win bring coins, if there are any in the game.</summary>
    /// <param name="place">Under which the configuration says how many.</param>
    protected void BindIncome(string place)
    {
        if (_coins.IsEnable)
            Container.BindInterfaces<WinIncome>().AsSingle().WithArguments(place);
    }

    protected virtual void BindReport() => Container.BindInterfaces<CoreAnalytic>().AsSingle();

    /// <summary>How finds reach the bar.</summary>
    protected virtual void BindFlights() => Container.BindInterfaces<ItemPickAnimator>().AsSingle();

    /// <summary>Who tells the scene which level it is.</summary>
    protected virtual void BindConfig() => Container.BindInterfaces<PlacedLevel>().AsSingle();

    /// <summary>When the level has breaks, if it has any.</summary>
    protected virtual void BindAds()
    {
        Container.BindInstance(BreakRules.Read());
        Container.BindInterfaces<TutorialStateTracker>().AsSingle();
        Container.BindInterfaces<AdsTimer>().AsSingle();
        Container.BindInterfaces<AdsPlayer>().AsSingle();
        BindBreaks();
    }

    protected virtual void BindBreaks() => Container.BindInterfaces<CoreAds>().AsSingle().WithArguments(GroupPlacement);

    /// <summary>What only this mode has. It begins after everything else of the level.</summary>
    protected virtual void BindMore() { }
}
