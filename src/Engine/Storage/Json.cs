using System.Text;
using System.Text.Encodings.Web;
using System.Text.Json;

namespace Roamly.Engine;

/// <summary>
/// Records as JSON text. Members are called like the fields or properties and stand in the order of their declaration. Unknown
/// ones are ignored; absent ones, and those that are "null", keep what a new record has. Enumerations are written as numbers and
/// read from names as well; maps keyed by them use the names. Where a text is expected, an object or list is taken as its text.
/// </summary>
public static class Json
{
    static readonly JsonDocumentOptions Lenient = new()
    {
        AllowTrailingCommas = true,
        CommentHandling = JsonCommentHandling.Skip,
    };

    /// <summary>The text of any value, by what it really is, not by what it was declared as.</summary>
    public static string Write(object? value, bool indented = false)
    {
        var text = new MemoryStream();
        var style = new JsonWriterOptions { Indented = indented, Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping };
        using (var writer = new Utf8JsonWriter(text, style))
            JsonWriting.Write(writer, value);
        return Encoding.UTF8.GetString(text.GetBuffer(), 0, (int)text.Length);
    }

    /// <summary>
    /// Reads a value; an empty text or "null" gives none. What does not fit raises a <see cref="JsonException"/>.
    /// </summary>
    public static T? Read<T>(string? text) => string.IsNullOrWhiteSpace(text) ? default : Read<T>(Parse(text));

    /// <summary>The same, part by part: each one that does not fit is told and left out, and all others are kept.</summary>
    public static T? Read<T>(string? text, Action<string> reject) =>
        string.IsNullOrWhiteSpace(text) ? default : (T?)Located(() => JsonReading.Read(Parse(text), typeof(T), reject));

    public static T? Read<T>(JsonElement element) => (T?)Located(() => JsonReading.Read(element, typeof(T)));

    /// <summary>Sets the members that the text names in an existing record.</summary>
    /// <param name="reject">
    /// Is told of each member that does not fit, and all others are set; without it the first one is an error.
    /// </param>
    public static void Fill(object record, string text, Action<string>? reject = null) =>
        Located(() =>
        {
            JsonReading.Fill(record, Parse(text), reject);
            return null;
        });

    /// <summary>The text as a tree.</summary>
    public static JsonElement Parse(string text)
    {
        using var document = JsonDocument.Parse(text, Lenient);
        return document.RootElement.Clone();
    }

    static object? Located(Func<object?> read)
    {
        try
        {
            return read();
        }
        catch (JsonMismatch mismatch)
        {
            throw new JsonException(mismatch.Message, mismatch);
        }
    }
}
