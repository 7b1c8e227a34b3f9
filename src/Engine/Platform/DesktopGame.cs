using SkiaSharp;

namespace Roamly.Engine;

/// <summary>What a window has to know of the game that it shows.</summary>
/// <param name="Name">In the title bar; also the folder where its data lies.</param>
/// <param name="Start">Called once, with the app ready, before the first frame.</param>
public sealed record DesktopGame(string Name, Action Start)
{
    /// <summary>Draws the sign of the program.</summary>
    public Func<SKImage>? Icon { get; init; }

    /// <summary>What it says without a game, in the first language that it knows.</summary>
    public Func<IReadOnlyList<string>, LastWords>? Words { get; init; }

    /// <summary>What it says when it is asked for help.</summary>
    public string Help { get; init; } = "";
}

/// <param name="AlreadyOpen">If another copy is open and does not answer.</param>
/// <param name="Failed">Before the reason why it ends.</param>
/// <param name="Lacks">Before the names of what it needs and the system has not.</param>
public sealed record LastWords(string AlreadyOpen, string Failed, string Lacks);
