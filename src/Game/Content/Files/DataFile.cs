using System.Text.Encodings.Web;
using System.Text.Json;

namespace Roamly.Game.Content.Files;

/// <summary>Reads and writes the data files of the content, all in one manner: JSON, members named like the records.</summary>
public static class DataFile
{
    static readonly JsonSerializerOptions Manner = new()
    {
        Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping,
        RespectNullableAnnotations = true,
        RespectRequiredConstructorParameters = true,
    };

    /// <summary>Reads a file; a <see cref="JsonException"/> says what does not fit.</summary>
    public static T Read<T>(ReadOnlySpan<byte> file) =>
        JsonSerializer.Deserialize<T>(file, Manner) ?? throw new JsonException($"The file holds no {typeof(T).Name}.");

    public static byte[] Write<T>(T content) => JsonSerializer.SerializeToUtf8Bytes(content, Manner);
}
