using Code.Core;
using Code.Logic;
using Code.UI;
using Code.UI.Element;

namespace Code.Installer;

/// <summary>Binds the interface of a level. <see cref="GameHud"/> builds it together with what it shows.</summary>
public class GameUIInstaller : InstallerBase
{
    public GameUI GameUI = null!;
    public ScrollBarFacade ScrollBarFacade = null!;
    public ProgressBarFacade ProgressBarFacade = null!;

    /// <summary>The cells of the item bar.</summary>
    public RectTransform ScrollBar = null!;

    /// <summary>What folds away, and the sign on the tab that does it.</summary>
    public RectTransform BottomBar = null!,
        BottomBarButton = null!;

    public Canvas Canvas = null!;

    public HintButtonFacade HintButtonFacade = null!,
        MagnetHintButtonFacade = null!,
        CompassHintButtonFacade = null!;

    public override void InstallBindings()
    {
        BindHintButton(HintButtonFacade, HintType.Magnifier);
        BindHintButton(MagnetHintButtonFacade, HintType.Magnet);
        BindHintButton(CompassHintButtonFacade, HintType.Compass);
        Container.BindInterfacesAndSelf<GameUI>().FromInstance(GameUI).Eager();
        BindBars();
        BindProgressBar();
        Container.BindInstance(ScrollBarFacade);
        BindScroll();
        Container.BindInstance(Canvas);
        Container.BindInterfaces<MapBorder>().AsSingle();
        Container.BindInterfaces<InfoPanel>().AsSingle();
    }

    protected virtual void BindProgressBar() =>
        Container.BindInterfaces<ProgressBar>().AsCached().WithArguments(ProgressBarFacade);

    protected virtual void BindScroll() => Container.BindInterfaces<ScrollBar>().AsSingle();

    void BindHintButton(HintButtonFacade facade, HintType type) =>
        Container.BindInterfacesAndSelf<HintButton>().AsCached().WithArguments(facade, type);

    void BindBars()
    {
        Container
            .BindInterfaces<BottomBar>()
            .AsSingle()
            .WithArguments(BottomBar, ScrollBar, BottomBarButton, Array.Empty<CanvasGroup>());
        Container.BindInterfaces<TopBar>().AsSingle();
    }
}
