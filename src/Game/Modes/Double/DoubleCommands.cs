namespace Code.Modes.Double;

/// <summary>Opens levels of pairs from the console.</summary>
sealed class DoubleCommands : ConsoleCommands
{
    [Command("load double", "Mode", Closes = true)]
    public void LoadDouble(string id) => Load(DoubleMode.Mode, id);
}
