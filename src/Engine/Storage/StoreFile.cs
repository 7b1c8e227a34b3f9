using System.Text.Encodings.Web;
using System.Text.Json;

namespace Roamly.Engine;

/// <summary>
/// The file behind a <see cref="Store"/>: one JSON object. It is always replaced whole, so that a full disk or an end in the
/// middle leaves the last good one; the one that a run began with is kept beside it in case the disk itself fails. Any other JSON
/// object can be put in its place.
/// </summary>
sealed class StoreFile(string path)
{
    static readonly JsonWriterOptions Style = new() { Indented = true, Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping };

    readonly string _new = path + ".new",
        _previous = path + ".previous";

    bool _keepPrevious,
        _failing;

    public StoreOrigin Origin { get; private set; }

    public Dictionary<string, object> Read()
    {
        _keepPrevious = TryRead(path, out var values);
        if (!_keepPrevious && (Path.Exists(path) || File.Exists(_previous)))
            Origin = TryRead(_previous, out values) ? StoreOrigin.Copy : StoreOrigin.Lost;
        return values;
    }

    /// <summary>False when it cannot be written now; the file is as before then.</summary>
    public bool Write(Dictionary<string, object> values)
    {
        try
        {
            Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(path))!);
            if (Directory.Exists(path))
                Directory.Move(path, $"{path}.{Guid.NewGuid():N}");
            using (var stream = File.Create(_new))
            {
                using (var writer = new Utf8JsonWriter(stream, Style))
                    Write(writer, values);
                stream.Flush(flushToDisk: true);
            }
            if (_keepPrevious)
                Copy(path, _previous);
            _keepPrevious = false;
            File.Move(_new, path, overwrite: true);
            _failing = false;
            return true;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            if (!_failing)
                Log.Error($"The game cannot be saved at the moment: {error.Message}");
            _failing = true;
            return false;
        }
    }

    /// <summary>
    /// Whole numbers, numbers with a fraction and texts stay what they are, flags become 1 or 0, all else its text.
    /// </summary>
    static Dictionary<string, object> Parse(ReadOnlyMemory<byte> json)
    {
        using var document = JsonDocument.Parse(json);
        if (document.RootElement.ValueKind != JsonValueKind.Object)
            throw new JsonException("It holds no values by name.");
        var values = new Dictionary<string, object>();
        foreach (var member in document.RootElement.EnumerateObject())
            values[member.Name] = Value(member.Value);
        return values;
    }

    static object Value(JsonElement value) =>
        value.ValueKind switch
        {
            JsonValueKind.String => value.GetString()!,
            JsonValueKind.True => 1,
            JsonValueKind.False => 0,
            JsonValueKind.Number when value.TryGetInt32(out int whole) => whole,
            JsonValueKind.Number when value.GetRawText().AsSpan().ContainsAny(".eE") => value.GetSingle(),
            _ => Json.Write(value),
        };

    static void Write(Utf8JsonWriter writer, Dictionary<string, object> values)
    {
        writer.WriteStartObject();
        foreach (var (key, value) in values)
        {
            writer.WritePropertyName(key);
            if (value is string text)
                writer.WriteStringValue(text);
            else if (value is int whole)
                writer.WriteNumberValue(whole);
            else
                writer.WriteNumberValue(value is float number && float.IsFinite(number) ? number : 0);
        }
        writer.WriteEndObject();
    }

    bool TryRead(string file, out Dictionary<string, object> values)
    {
        values = [];
        if (!File.Exists(file))
            return false;
        try
        {
            values = Parse(File.ReadAllBytes(file));
            return true;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException or JsonException)
        {
            // The file itself stays where it is: should this run end before it saves, the next one must find it damaged again.
            Log.Error($"{file} cannot be read and is kept as {file}.damaged: {error.Message}");
            Copy(file, file + ".damaged");
            return false;
        }
    }

    /// <summary>A copy is for bad days; without room for it the game still goes on.</summary>
    static void Copy(string file, string copy)
    {
        try
        {
            File.Copy(file, copy, overwrite: true);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Log.Warning(error.Message);
        }
    }
}
