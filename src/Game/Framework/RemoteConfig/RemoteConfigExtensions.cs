namespace Mirvane.Foundation.RemoteConfig;

public static class RemoteConfigExtensions
{
    /// <summary>The value under this key, or the type's empty value.</summary>
    public static T? Get<T>(this IRemoteConfig config, string key)
    {
        config.TryGetValue(key, out T? value);
        return value;
    }
}
