namespace Mirvane.Foundation.RemoteConfig;

/// <summary>Values that can be set from afar, read by key where they are used.</summary>
public interface IRemoteConfig
{
    /// <summary>
    /// Reads a flag, a whole number, a text, an enumeration, or a record or list; a key with "/" reads a member inside a record.
    /// False, with the type's empty value, when the key is unknown or holds something else.
    /// </summary>
    bool TryGetValue<T>(string key, out T? value);
}
