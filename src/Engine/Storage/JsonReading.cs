using System.Collections;
using System.Globalization;
using System.Text.Json;

namespace Roamly.Engine;

/// <summary>The reading half of <see cref="Json"/>.</summary>
static class JsonReading
{
    /// <summary>Reads a value as this type; "null" gives none.</summary>
    /// <param name="reject">Is told of each part that does not fit and is left out; without it the first one is an error.</param>
    public static object? Read(JsonElement value, Type type, Action<string>? reject = null)
    {
        type = Nullable.GetUnderlyingType(type) ?? type;
        if (type == typeof(JsonElement))
            return value.Clone();
        if (value.ValueKind == JsonValueKind.Null)
            return null;
        if (type == typeof(string))
            return Text(value);
        if (type.IsPrimitive || type.IsEnum && value.ValueKind == JsonValueKind.Number)
            return Number(value, type);
        if (type.IsEnum || type == typeof(DateTime) || type == typeof(DateOnly))
            return FromText(Text(value), type);
        if (type.IsArray)
            return ReadList(value, type.GetElementType()!, reject);
        if (type.GenericTypeArguments is [var item] && Fits(typeof(List<>).MakeGenericType(item), type) is { } list)
            return Activator.CreateInstance(list, ReadList(value, item, reject));
        if (
            type.GenericTypeArguments is [var key, var content]
            && Fits(typeof(Dictionary<,>).MakeGenericType(key, content), type) is { } map
        )
            return ReadMap(value, (IDictionary)Activator.CreateInstance(map)!, key, content, reject);
        object record = Activator.CreateInstance(type, nonPublic: true)!;
        Fill(record, value, reject);
        return record;
    }

    /// <summary>
    /// Sets the members that are there. "null" counts as absent, so that a list that a record relies on is never missing.
    /// </summary>
    public static void Fill(object record, JsonElement value, Action<string>? reject = null)
    {
        Expect(value, JsonValueKind.Object, "a record");
        foreach (var (name, field) in JsonShape.Of(record.GetType()).Members)
            if (value.TryGetProperty(name, out var member) && ReadAt(name, member, field.FieldType, reject) is { } content)
                field.SetValue(record, content);
    }

    static Type? Fits(Type made, Type wanted) => wanted.IsAssignableFrom(made) ? made : null;

    static Array ReadList(JsonElement value, Type item, Action<string>? reject)
    {
        Expect(value, JsonValueKind.Array, "a list");
        var found = new List<object>(value.GetArrayLength());
        int index = 0;
        foreach (var element in value.EnumerateArray())
        {
            if (ReadAt(index, element, item, reject) is { } content)
                found.Add(content);
            index++;
        }
        var list = Array.CreateInstance(item, found.Count);
        ((ICollection)found).CopyTo(list, 0);
        return list;
    }

    static IDictionary ReadMap(JsonElement value, IDictionary map, Type key, Type content, Action<string>? reject)
    {
        Expect(value, JsonValueKind.Object, "a map");
        foreach (var member in value.EnumerateObject())
            if (ReadAt(member.Name, member.Value, content, reject) is { } found && ReadKey(member.Name, key, reject) is { } name)
                map[name] = found;
        return map;
    }

    static object? ReadKey(string name, Type key, Action<string>? reject) => Part(name, () => FromText(name, key), reject);

    static object? ReadAt(object place, JsonElement value, Type type, Action<string>? reject) =>
        Part(place, () => Read(value, type, reject), reject);

    /// <param name="place">The name of a member, or the index in a list.</param>
    static object? Part(object place, Func<object?> read, Action<string>? reject)
    {
        try
        {
            return read();
        }
        catch (JsonMismatch mismatch)
        {
            var located = mismatch.In(place as string ?? $"[{place}]");
            if (reject == null)
                throw located;
            reject(located.Message);
            return null;
        }
    }

    /// <summary>An object or a list is taken as its text, so that a record can be nested where its text is expected.</summary>
    static string Text(JsonElement value) =>
        value.ValueKind switch
        {
            JsonValueKind.String => value.GetString()!,
            JsonValueKind.Object or JsonValueKind.Array => value.GetRawText(),
            _ => throw Mismatch(value, "a text"),
        };

    static object Number(JsonElement value, Type type)
    {
        var kind = Type.GetTypeCode(type);
        if (kind == TypeCode.Boolean && value.ValueKind is JsonValueKind.True or JsonValueKind.False)
            return value.GetBoolean();
        Expect(value, JsonValueKind.Number, kind == TypeCode.Boolean ? "true or false" : "a number");
        return kind switch
        {
            TypeCode.Boolean => value.GetDouble() != 0,
            TypeCode.Single => value.GetSingle(),
            TypeCode.Double => value.GetDouble(),
            TypeCode.Int32 when value.TryGetInt32(out int number) => type.IsEnum ? Enum.ToObject(type, number) : number,
            TypeCode.Int64 when value.TryGetInt64(out long number) => number,
            _ => throw Mismatch(value, "a whole number in its range"),
        };
    }

    /// <summary>What stands in a text of its own, or as the name of a member.</summary>
    static object FromText(string text, Type type)
    {
        if (type == typeof(string))
            return text;
        if (type.IsEnum && Enum.TryParse(type, text, out object? member))
            return member;
        if (type == typeof(int) && int.TryParse(text, CultureInfo.InvariantCulture, out int number))
            return number;
        if (DateTime.TryParse(text, CultureInfo.InvariantCulture, DateTimeStyles.RoundtripKind, out var time))
        {
            if (type == typeof(DateTime))
                return time;
            if (type == typeof(DateOnly))
                return DateOnly.FromDateTime(time);
        }
        throw new JsonMismatch($"is '{text}', which is no {type.Name}");
    }

    static void Expect(JsonElement value, JsonValueKind kind, string expected)
    {
        if (value.ValueKind != kind)
            throw Mismatch(value, expected);
    }

    static JsonMismatch Mismatch(JsonElement value, string expected) =>
        new($"is {value.GetRawText()} where {expected} is expected");
}
