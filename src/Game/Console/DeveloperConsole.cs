using System.Collections.Concurrent;

namespace Code.Utility;

/// <summary>Opens and closes the console with its key, and remembers the last lines of the log for it.</summary>
public sealed class DeveloperConsole : Component
{
    /// <summary>The word that the program must be started with.</summary>
    const string Word = "console";

    const int Lines = 19;

    readonly ConcurrentQueue<string> _log = new();
    ConsoleWindow? _window;

    public IReadOnlyList<ConsoleCommand> Commands { get; private set; } = [];

    /// <summary>Players never see it.</summary>
    public static void StartIfWanted(GameModes modes)
    {
        if (!App.Current.Computer.Arguments.Contains(Word))
            return;
        // Whoever looks into the game wants to read all that it reports.
        AppHostSettings.Instance.DebugLoggingMask = LoggingModules.Analytics;
        var console = new SceneObject("console").Add<DeveloperConsole>();
        console.Commands = [.. new Cheats().All, .. modes.All.SelectMany(mode => mode.Commands?.All ?? [])];
        App.Current.World.Scenes.Keep(console.Object);
    }

    /// <summary>Runs a command. What goes wrong stands in the log.</summary>
    public void Run(ConsoleCommand command, params IReadOnlyList<string> words)
    {
        try
        {
            command.Run(words);
        }
        catch (Exception error)
        {
            Log.Error($"'{command.About.Name}': {error.Message}");
        }
        if (command.About.Closes)
            Toggle();
    }

    protected override void OnEnabled()
    {
        App.Current.Input.BeforeUpdate += Listen;
        Log.Written += Remember;
    }

    protected override void OnDisabled()
    {
        App.Current.Input.BeforeUpdate -= Listen;
        Log.Written -= Remember;
    }

    protected override void OnUpdate() => _window?.Show(_log);

    void Listen()
    {
        foreach (var report in App.Current.RawInput.Events)
            if (report is { Kind: RawKind.KeyPressed, Key: Key.Console, IsRepeated: false })
                Toggle();
    }

    void Toggle()
    {
        if (_window != null)
        {
            _window.Object.Destroy();
            _window = null;
            return;
        }
        _window = ConsoleWindow.Build(this);
        _window.Close.Clicked += Toggle;
    }

    /// <summary>Called by any thread.</summary>
    void Remember(LogLevel level, string line)
    {
        foreach (string part in line.Split('\n', StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries))
            _log.Enqueue(part);
        while (_log.Count > Lines)
            _log.TryDequeue(out _);
    }
}
