namespace Code.Tutorial;

/// <summary>Lets the guide lead to things in a level.</summary>
sealed class GuidedFindInstaller : SettingsData
{
    public override void InstallBindings()
    {
        Bind(new ItemSelecter.Settings());
        Container.BindInterfaces<ItemSelecter>().AsSingle();
    }
}
