namespace Code.Airplane;

/// <summary>Composes the classic home tab.</summary>
sealed class HomeInstaller(Row row, PlayFacade play, GroundFacade ground) : CarouselInstaller(row)
{
    protected override void InstallPlay()
    {
        Container.BindInstance(play);
        Container.BindInstance<IPlayFacade>(play);
        // It knows no stages.
        Container.Bind<PlaceStarter>().AsSingle().WithArguments(JourneyMode.Mode);
        Container.BindInterfaces<Play>().AsSingle();
        Container.BindInterfaces<Ground>().AsSingle().WithArguments(ground);
    }
}
