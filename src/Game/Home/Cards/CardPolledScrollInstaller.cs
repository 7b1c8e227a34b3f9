namespace Code.Airplane;

/// <summary>Composes the home tab with a list of cards.</summary>
sealed class CardPolledScrollInstaller(PooledScrollFacade facade, CardPlayFacade play) : HomeLayoutInstaller
{
    protected override void InstallLayout()
    {
        Container.Install(new ScrollData());
        Container.BindInstance(facade);
        Container.BindInstance<IPlayFacade>(play);
        Container.Bind<PlaceStarter>().AsSingle();
        Container.BindInterfaces<PooledScroll>().AsSingle();
        Container.BindInterfaces<VerticalScrollInput>().AsSingle();
        Container.BindInterfaces<CardElementProvider>().AsSingle();
        Container.BindInterfaces<VerticalScrollMover>().AsSingle();
        Container.BindInterfaces<CardScroll>().AsSingle();
        Container.BindInterfaces<CompleteAnimation>().AsSingle();
    }
}
