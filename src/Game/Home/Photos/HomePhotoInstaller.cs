namespace Code.Airplane;

/// <summary>Composes the home tab with photos on a line.</summary>
sealed class HomePhotoInstaller(Row row, PlayHomePhotoFacade play) : CarouselInstaller(row)
{
    protected override void InstallPlay()
    {
        Container.BindInstance(play);
        Container.BindInstance<IPlayFacade>(play);
        Container.Bind<PlaceStarter>().AsSingle();
        Container.BindInterfaces<PlayHomePhoto>().AsSingle();
    }
}
