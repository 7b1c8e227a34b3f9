using System.Text;

namespace Mirvane.PelloqSDK;

/// <summary>The configuration as the publisher's server would last have sent it: the one that ships with the game.</summary>
public sealed class PelloqConfig
{
    GameConfigRecord? _record;

    /// <summary>Raised when <see cref="Record"/> has changed.</summary>
    public event Action? Updated;

    /// <summary>The values that hold now.</summary>
    public GameConfigRecord Record
    {
        get => _record ??= Live();
        set
        {
            _record = value;
            Updated?.Invoke();
        }
    }

    /// <summary>Names the configuration in statistics.</summary>
    public string Version { get; set; } = "1";

    /// <summary>The group of players that this one belongs to; 0 for none.</summary>
    public int Segment { get; set; }

    /// <summary>Lets the next question read everything anew.</summary>
    public void Reset()
    {
        _record = null;
        Updated?.Invoke();
    }

    /// <summary>What ships with the game, and over it the file that the program was started with, if there is one.</summary>
    static GameConfigRecord Live()
    {
        var record = new GameConfigRecord();
        Fill(record, "The shipped configuration", static () => ShippedFile.Read("default-game-config"));
        if (App.Current.Computer.Argument("config") is { } file)
            Fill(record, $"The configuration '{file}'", () => System.IO.File.ReadAllBytes(file));
        return record;
    }

    /// <summary>A value that does not fit is reported, and the one before it holds.</summary>
    static void Fill(GameConfigRecord record, string name, Func<byte[]> read)
    {
        try
        {
            Json.Fill(record, Encoding.UTF8.GetString(read()), Complain);
        }
        catch (Exception error)
        {
            Complain(error.Message);
        }

        void Complain(string problem) => Log.Error($"{name}: {problem}");
    }
}
