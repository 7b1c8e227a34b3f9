using Code.Airplane;
using Roamly.Engine;

namespace Code.Data.Tests;

/// <summary>The player's data over a journey of levels, as the start of the game puts it together.</summary>
sealed class Journey : IDisposable, ILocalization
{
    public Journey(string levels)
    {
        AppHost.InitializeAsync();
        Prefs = new(new());
        Start(levels);
    }

    event Action? ILocalization.OnChangeLanguage
    {
        add { }
        remove { }
    }

    public HeadlessHost Host { get; } = new();
    public Prefs Prefs { get; }
    public CoreConfig Config { get; private set; } = null!;
    public Progress Progress { get; private set; } = null!;
    public string Order => string.Join(' ', Config.Progression.Select(level => level.UID));
    public Store Store => Host.App.Store;

    /// <summary>Starts the game anew, with these levels (separated by blanks) in the configured order.</summary>
    /// <param name="known">All levels that there are; without it just these.</param>
    public void Start(string levels, string? known = null)
    {
        PelloqManager.Instance.Config.Record = new()
        {
            progression = Json.Write(new Progression { Levels = levels.Split(' ') }),
            pack_limit = PackLimit,
        };
        Config = new([.. (known ?? levels).Split(' ').Select(Level)], new LevelMode(null), GameModes.Shipped);
        Config.Initialize();
        Progress = new(Prefs, Config);
    }

    public PlaceRequest At(int iter) => Config.At(iter, new(default, "roamly"));

    public string PackLimit { get; set; } = "";

    /// <summary>"a/2" is the second version of level "a", and "feast" belongs to an event.</summary>
    static LevelDescriptor Level(string uid) =>
        new()
        {
            UID = uid,
            ID = uid.Split('/')[0],
            DisplayedName = uid,
            IsOfEvent = uid == "feast",
        };

    string ILocalization.GetLocalizedString(string id) => id.ToUpperInvariant();

    public void Dispose() => Host.Dispose();
}
