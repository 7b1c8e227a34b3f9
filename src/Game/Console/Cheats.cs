namespace Code.Utility;

/// <summary>What developers and testers can do to a running game. The commands of a mode lie in its own folder.</summary>
public sealed partial class Cheats : ConsoleCommands;
