namespace Code.Installer;

/// <summary>Binds the interface of a level. <see cref="GameHud"/> builds it together with what it shows.</summary>
public sealed class GameUIInstaller : InstallerBase
{
    public GameUI GameUI = null!;
    public Canvas Canvas = null!;
    public IReadOnlyList<HudPart> Parts = [];

    public T Part<T>()
        where T : HudPart => Parts.OfType<T>().Single();

    public override void InstallBindings()
    {
        Container.BindInterfacesAndSelf<GameUI>().FromInstance(GameUI).Eager();
        Container.BindInstance(Canvas);
        foreach (var part in Parts)
            Container.Install(part);
    }
}
