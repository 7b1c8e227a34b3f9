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
        get => _record ??= Shipped();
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

    /// <summary>A value that does not fit is reported, and the record's own one holds.</summary>
    static GameConfigRecord Shipped()
    {
        var record = new GameConfigRecord();
        try
        {
            Json.Fill(record, Encoding.UTF8.GetString(ShippedFile.Read("default-game-config")), Complain);
        }
        catch (Exception error)
        {
            Complain(error.Message);
        }
        return record;

        static void Complain(string problem) => Log.Error($"The shipped configuration: {problem}");
    }
}
