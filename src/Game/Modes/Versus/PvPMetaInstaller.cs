namespace Code.Core.PvP;

/// <summary>What leads from the home screen into a match.</summary>
sealed class PvPMetaInstaller : InstallerBase
{
    public override void InstallBindings() { }
}
