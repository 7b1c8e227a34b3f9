namespace Roamly.Engine;

/// <summary>Two running copies would overwrite each other's saved games, so the second one gets a closed door.</summary>
public sealed class OnlyCopy : IDisposable
{
    /// <summary>What the systems say when somebody else has the file: Windows, Linux, macOS.</summary>
    static readonly int[] Taken = [unchecked((int)0x80070020), 11, 35];

    readonly FileStream? _door;

    OnlyCopy(FileStream? door) => _door = door;

    /// <summary>Null if another copy works in this folder.</summary>
    public static OnlyCopy? Enter(string folder)
    {
        try
        {
            return new(
                new FileStream(Path.Combine(folder, "running"), FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None)
            );
        }
        catch (IOException error) when (Taken.Contains(error.HResult))
        {
            return null;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            // Nothing can be written here, so there is nothing to overwrite either.
            return new(null);
        }
    }

    public void Dispose() => _door?.Dispose();
}
