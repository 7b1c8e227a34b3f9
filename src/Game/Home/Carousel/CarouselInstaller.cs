namespace Code.Airplane;

/// <summary>Composes a home tab whose places stand in a row.</summary>
abstract class CarouselInstaller(Row row) : HomeLayoutInstaller
{
    protected sealed override void InstallLayout()
    {
        Container.BindInstance(row.Pager);
        Container.BindInstance(row.Arrows);
        Container.BindInterfaces<Scroll>().AsSingle().WithArguments(row.Cards.DataProvider, row.Cards);
        Container.BindInterfaces<CompleteAnimation>().AsSingle();
        InstallPlay();
        Container.BindInterfaces<ScrollButton>().AsSingle();
    }

    /// <summary>Binds what starts the place in front.</summary>
    protected abstract void InstallPlay();
}
