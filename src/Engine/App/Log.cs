namespace Roamly.Engine;

/// <summary>How much a line of the log matters.</summary>
public enum LogLevel
{
    Information,
    Warning,
    Error,
}

/// <summary>
/// The log of the program. Lines go to the console's error stream and to whoever listens (a file, a test); any thread may
/// write.
/// </summary>
public static class Log
{
    static readonly Lock Gate = new();

    /// <summary>Raised for every line, on the thread that writes it.</summary>
    public static event Action<LogLevel, string>? Written;

    /// <summary>The least that the console shows.</summary>
    public static LogLevel Shown { get; set; }

    public static void Info(string line) => Write(LogLevel.Information, line);

    public static void Warning(string line) => Write(LogLevel.Warning, line);

    public static void Error(string line) => Write(LogLevel.Error, line);

    /// <summary>An error that nobody can handle any more: it is written once and the game goes on.</summary>
    public static void Unhandled(Exception error)
    {
        if (error is not OperationCanceledException)
            Error($"Unhandled error: {error}");
    }

    static void Write(LogLevel level, string line)
    {
        try
        {
            if (level >= Shown)
                lock (Gate)
                    Console.Error.WriteLine(level == LogLevel.Information ? line : $"{level}: {line}");
        }
        catch (IOException)
        {
            // Somebody keeps the lines in a file on a full disk, or has stopped listening.
        }
        Written?.Invoke(level, line);
    }
}
