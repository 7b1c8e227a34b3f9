using Code.Airplane;

namespace Code.Modes;

/// <summary>
/// One way to play, with everything that the rest of the game has to know about it. It lies in a folder of its own, and one line
/// in <see cref="GameModes.Shipped"/> brings it into the game.
/// </summary>
/// <param name="Scene">Where its levels are played. One of its templates is the scene.</param>
/// <param name="Type">What reports and content requests call it.</param>
public sealed record GameMode(SceneLoader.Name Scene, string Type)
{
    /// <summary>
    /// What statistics hear when the player wants to play: the journey and its relatives tell the number of their scene.
    /// </summary>
    public object Intent { get; init; } = Scene;

    /// <summary>Under which name requests for its content tell the level.</summary>
    public string LevelParameter { get; init; } = Path.Analytic.Parameter.Level;

    /// <summary>Which levels of the journey are played like this. The last mode of the list that says yes plays them.</summary>
    public Predicate<Mode> Plays { get; init; } = static _ => false;

    /// <summary>Which of the collections takes the place of the level's own things, if any.</summary>
    public Func<PlaceRequest, IReadOnlyList<ContentReference>, ContentReference?> Collection { get; init; } =
        static (_, _) => null;

    /// <summary>
    /// Whether its places can be played beside the journey as well: then it remembers on its own what was found there.
    /// </summary>
    public bool HasOwnProgress { get; init; }

    /// <summary>Whether later rounds show its places mirrored, so that they look new.</summary>
    public bool MirrorsLaterRounds { get; init; } = true;

    /// <summary>How the pictures of its places are printed, if not in their colours.</summary>
    public Func<LevelDescriptor, Material>? Print { get; init; }

    /// <summary>Whether a link from outside may open a level of the journey in it.</summary>
    public bool IsLinked { get; init; }

    /// <summary>Says how its own kinds of files become content.</summary>
    public Action<ContentSystem>? Content { get; init; }

    /// <summary>Its scene, and what else is built of templates and is no window.</summary>
    public IReadOnlyList<Template> Templates { get; init; } = [];

    public IReadOnlyList<WindowsLibrary.Entry> Windows { get; init; } = [];

    public IEnumerable<Template> AllTemplates => Templates.Concat(Windows.Select(static window => window.Template));

    /// <summary>Its tab on the home screen, asked for at each visit: the configuration may have none, or another one.</summary>
    public Func<NavigationTab?>? Tab { get; init; }

    /// <summary>What it binds beside the downloader; without it, its content comes when the player asks for it.</summary>
    public ModeDownloads? Downloads { get; init; }

    /// <summary>What it binds for the whole run: its levels, its progress.</summary>
    public Func<InstallerBase>? Run { get; init; }

    /// <summary>What it binds on the home screen.</summary>
    public Func<InstallerBase>? Home { get; init; }

    /// <summary>What the developer's console offers for it.</summary>
    public ConsoleCommands? Commands { get; init; }
}
