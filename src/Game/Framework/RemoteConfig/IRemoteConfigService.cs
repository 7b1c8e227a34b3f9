namespace Mirvane.Foundation.RemoteConfig;

/// <summary>One source of the values that <see cref="IRemoteConfig"/> reads.</summary>
public interface IRemoteConfigService
{
    /// <inheritdoc cref="IRemoteConfig.TryGetValue{T}"/>
    bool TryGetValue<T>(string key, out T? value);
}
