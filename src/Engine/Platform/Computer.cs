using System.Reflection;

namespace Roamly.Engine;

/// <summary>How the computer reaches the internet.</summary>
public enum Internet
{
    None,
    Mobile,
    LocalNetwork,
}

/// <summary>
/// What the game asks of the computer on which it runs. By itself this touches nothing; the window plugs in the real network and
/// browser, and a test whatever it needs.
/// </summary>
public sealed class Computer
{
    /// <summary>Asked anew at each use.</summary>
    public Func<Internet> Internet { get; set; } = () => Engine.Internet.None;

    /// <summary>Gets the text behind an address, or fails.</summary>
    public Func<string, CancellationToken, Task<string>> Download { get; set; } =
        (address, _) => Task.FromException<string>(new HttpRequestException($"There is no way to {address}."));

    /// <summary>Asks a server, and answers as soon as it begins to speak.</summary>
    public Func<HttpRequestMessage, CancellationToken, Task<HttpResponseMessage>> Send { get; set; } =
        (question, _) =>
            Task.FromException<HttpResponseMessage>(new HttpRequestException($"There is no way to {question.RequestUri}."));

    /// <summary>Shows an address in the browser. False if there is none.</summary>
    public Func<string, Task<bool>> Open { get; set; } = static _ => Task.FromResult(false);

    /// <summary>Keeps a text for this program and all others.</summary>
    public Action<string> Copy { get; set; } = static _ => { };

    /// <summary>Gets the text that was copied last, in whichever program.</summary>
    public Func<string> Paste { get; set; } = static () => "";

    /// <summary>Gives the window another shape: its width for a height of 1.</summary>
    public Action<float> Reshape { get; set; } = _ => { };

    /// <summary>Raised when the program was started once more, which brings this copy to the front.</summary>
    public event Action? Called;

    /// <summary>The address with which the program was started last, if any.</summary>
    public string? LaunchAddress { get; set; }

    /// <summary>The country for which the system is set, by its code in capitals; empty if it does not say.</summary>
    public string Region { get; set; } = "";

    /// <summary>The languages that the player reads, the best first, by their two letters.</summary>
    public IReadOnlyList<string> Languages { get; set; } = [];

    /// <summary>The words with which the program was started.</summary>
    public IReadOnlyList<string> Arguments { get; set; } = [];

    /// <summary>Raised when <see cref="IsFullScreen"/> has changed, by whomever.</summary>
    public event Action? FullScreenChanged;

    /// <summary>Whether the game fills the whole display.</summary>
    public bool IsFullScreen
    {
        get;
        set
        {
            if (field == value)
                return;
            field = value;
            FullScreenChanged?.Invoke();
        }
    }

    /// <summary>Keeps the display from going dark while somebody plays.</summary>
    public bool StaysAwake { get; set; }

    /// <summary>The version of the game as people read it.</summary>
    public static string Version { get; } = Number.ToString(3);

    /// <summary>The version as a number that only grows.</summary>
    public static int VersionCode => Number.Major * 10000 + Number.Minor * 100 + Number.Build;

    static Version Number => typeof(Computer).Assembly.GetName().Version!;

    /// <summary>What follows on a name among the <see cref="Arguments"/>, as in "name=value".</summary>
    public string? Argument(string name) =>
        Arguments.FirstOrDefault(word => word.StartsWith(name + "=", StringComparison.Ordinal))?[(name.Length + 1)..];

    /// <summary>Says that it was started once more, with or without an address.</summary>
    public void Call(string? address)
    {
        LaunchAddress = address;
        Called?.Invoke();
    }

    /// <summary>Gets the text behind an address, unless it takes too long.</summary>
    public async Task<string> Get(string address, TimeSpan limit)
    {
        using var stop = new CancellationTokenSource(limit);
        return await Download(address, stop.Token);
    }

    /// <summary>Bytes that can still be written where this path leads.</summary>
    public static long FreeSpace(string path) => new DriveInfo(Path.GetFullPath(path)).AvailableFreeSpace;
}
