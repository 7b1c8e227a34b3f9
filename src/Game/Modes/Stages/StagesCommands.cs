namespace Code.Modes.Stages;

/// <summary>Opens the first place of the journey in stages from the console.</summary>
sealed class StagesCommands : ConsoleCommands
{
    [Command("Part Game Mode", "Mode", Closes = true)]
    public void LoadGamePart() => Load(StagesMode.Mode, Get<CoreConfig>().GetLevel(0).UID);
}
