namespace Code.UI.ModeChoose;

/// <summary>One way to play, and how the window shows it.</summary>
/// <param name="ModeName">The text that names it.</param>
public sealed record ModeElement(IModeChoseRunner Runner, string ModeName, Art.Mode Look);
