using System.Reflection;
using System.Text.Json;

namespace Mirvane.Modules.PelloqSDK;

/// <summary>
/// Reads the publisher's configuration record by the names of its fields. Values are converted once; everybody gets the same
/// record or list then, until the configuration changes.
/// </summary>
public sealed class PelloqRemoteConfigService : IRemoteConfigService, IDisposable
{
    readonly Dictionary<(string, Type), object?> _values = [];
    readonly PelloqConfig _config = PelloqManager.Instance.Config;

    public PelloqRemoteConfigService() => _config.Updated += _values.Clear;

    public void Dispose() => _config.Updated -= _values.Clear;

    public bool TryGetValue<T>(string key, out T? value)
    {
        if (_values.TryGetValue((key, typeof(T)), out object? known))
        {
            value = (T?)known;
            return true;
        }
        bool found = key.Contains('/') ? TryGetNestedValue(key, out value) : TryGetSimpleValue(key, out value);
        if (found)
            _values[(key, typeof(T))] = value;
        return found;
    }

    bool TryGetSimpleValue<T>(string key, out T? value)
    {
        value = default;
        if (typeof(GameConfigRecord).GetField(key) is not { } field)
            return false;
        try
        {
            value = Convert<T>(key, field.GetValue(_config.Record)!);
            return true;
        }
        catch (Exception error) when (error is JsonException or InvalidCastException or ArgumentException or OverflowException)
        {
            Complain(key, error.Message);
            return false;
        }
    }

    /// <summary>The first part of the key names a field, the others lead through the record that it holds.</summary>
    bool TryGetNestedValue<T>(string key, out T? value)
    {
        value = default;
        string[] path = key.Split('/');
        TryGetValue(path[0], out JsonElement token);
        foreach (string member in path[1..])
            if (token.ValueKind != JsonValueKind.Object || !token.TryGetProperty(member, out token))
                return false;
        try
        {
            value = Json.Read<T>(token);
            return true;
        }
        catch (JsonException)
        {
            return false;
        }
    }

    /// <summary>A field is a whole number or a text. Flags are numbers; enumerations, records and lists are texts.</summary>
    static T? Convert<T>(string key, object raw)
    {
        if (raw is T same)
            return same;
        if (typeof(T) == typeof(bool))
            return (T)(object)((int)raw != 0);
        if (typeof(T).IsEnum)
            return (T)Enum.Parse(typeof(T), (string)raw);
        return typeof(T).IsPrimitive
            ? throw new InvalidCastException()
            : Json.Read<T>((string)raw, problem => Complain(key, problem));
    }

    static void Complain(string key, string problem) => Log.Error($"The configuration's '{key}': {problem}");
}
