using System.IO.Compression;
using System.Text.Json;
using System.Text.Json.Serialization;

namespace Roamly.Illustration;

/// <summary>Keeps all that is known of hiding places, so that levels can be dealt without drawing the picture again.</summary>
static class HidingFile
{
    static readonly JsonSerializerOptions Manner = new()
    {
        IgnoreReadOnlyProperties = true,
        Converters = { new ColourText(), new ShapeText(), new MaskText() },
    };

    public static byte[] Write(IReadOnlyList<HidingSpot> spots)
    {
        using var file = new MemoryStream();
        using (var packed = new GZipStream(file, CompressionLevel.Fastest))
            JsonSerializer.Serialize(packed, spots, Manner);
        return file.ToArray();
    }

    public static IReadOnlyList<HidingSpot> Read(byte[] file)
    {
        using var packed = new GZipStream(new MemoryStream(file), CompressionMode.Decompress);
        return JsonSerializer.Deserialize<HidingSpot[]>(packed, Manner)!;
    }

    sealed class ColourText : JsonConverter<SKColor>
    {
        public override SKColor Read(ref Utf8JsonReader reader, Type type, JsonSerializerOptions manner) =>
            new(reader.GetUInt32());

        public override void Write(Utf8JsonWriter writer, SKColor value, JsonSerializerOptions manner) =>
            writer.WriteNumberValue((uint)value);
    }

    sealed class ShapeText : JsonConverter<Silhouette>
    {
        public override Silhouette Read(ref Utf8JsonReader reader, Type type, JsonSerializerOptions manner) =>
            new(JsonSerializer.Deserialize<uint[]>(ref reader, manner)!);

        public override void Write(Utf8JsonWriter writer, Silhouette value, JsonSerializerOptions manner) =>
            JsonSerializer.Serialize(writer, value.Rows, manner);
    }

    /// <summary>Width and height, and then every pixel.</summary>
    sealed class MaskText : JsonConverter<SKBitmap>
    {
        const int Head = 2 * sizeof(ushort);

        public override SKBitmap Read(ref Utf8JsonReader reader, Type type, JsonSerializerOptions manner)
        {
            var bytes = reader.GetBytesFromBase64().AsSpan();
            var mask = new SKBitmap(Cover.Mask(BitConverter.ToUInt16(bytes), BitConverter.ToUInt16(bytes[2..])));
            bytes[Head..].CopyTo(mask.GetPixelSpan());
            return mask;
        }

        public override void Write(Utf8JsonWriter writer, SKBitmap value, JsonSerializerOptions manner)
        {
            var bytes = new byte[Head + value.ByteCount];
            BitConverter.TryWriteBytes(bytes, (ushort)value.Width);
            BitConverter.TryWriteBytes(bytes.AsSpan(2), (ushort)value.Height);
            value.GetPixelSpan().CopyTo(bytes.AsSpan(Head));
            writer.WriteBase64StringValue(bytes);
        }
    }
}
