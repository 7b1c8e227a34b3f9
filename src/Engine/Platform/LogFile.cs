namespace Roamly.Engine;

/// <summary>Writes the log of this run into a file, and keeps that of the run before beside it.</summary>
sealed class LogFile : IDisposable
{
    readonly StreamWriter? _writer;

    public LogFile(string path)
    {
        try
        {
            if (File.Exists(path))
                File.Move(path, path + ".previous", overwrite: true);
            _writer = new(path) { AutoFlush = true };
            Log.Written += Write;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Log.Warning($"There is no log file: {error.Message}");
        }
    }

    public void Dispose()
    {
        Log.Written -= Write;
        Try(() => _writer?.Dispose());
    }

    void Write(LogLevel level, string line) =>
        Try(() =>
        {
            lock (_writer!)
                _writer.WriteLine($"{DateTime.Now:HH:mm:ss.fff} {level} {line}");
        });

    static void Try(Action write)
    {
        try
        {
            write();
        }
        catch (IOException)
        {
            // A full disk; the console has the line.
        }
    }
}
