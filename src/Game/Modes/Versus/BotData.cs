using Code.Installer.Data;

namespace Code.Core.PvP;

/// <summary>How rivals play: one record for each of their parts.</summary>
public sealed class BotData : SettingsData
{
    public override void InstallBindings() { }
}
