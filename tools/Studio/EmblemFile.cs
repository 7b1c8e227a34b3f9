using System.Buffers.Binary;
using System.Text;
using Roamly.Illustration.Interface;
using SkiaSharp;

namespace Roamly.Studio;

/// <summary>Writes the emblem as icon files: lists of PNG images from small to large.</summary>
static class EmblemFile
{
    static readonly int[] Sizes = [16, 24, 32, 48, 64, 256];

    public static void Write(string path)
    {
        byte[][] images = [.. Sizes.Select(Draw)];
        using var file = new BinaryWriter(File.Create(path));
        file.Write((ushort)0);
        file.Write((ushort)1);
        file.Write((ushort)images.Length);
        int place = 6 + 16 * images.Length;
        for (int i = 0; i < images.Length; i++)
        {
            // Width and height; 256 does not fit and is written as 0. Then no palette, one plane, 32 bits.
            file.Write((ushort)((byte)Sizes[i] * 257));
            file.Write((ushort)0);
            file.Write((ushort)1);
            file.Write((ushort)32);
            file.Write(images[i].Length);
            file.Write(place);
            place += images[i].Length;
        }
        foreach (byte[] image in images)
            file.Write(image);
    }

    /// <summary>A Mac knows each size by four letters; all numbers begin with their highest byte.</summary>
    public static void WriteForMac(string path)
    {
        (string Name, int Size)[] kinds = [("ic11", 32), ("ic12", 64), ("ic07", 128), ("ic08", 256), ("ic09", 512), ("ic10", 1024)];
        using var all = new MemoryStream();
        foreach (var (name, size) in kinds)
            Put(all, name, Draw(size));
        using var file = File.Create(path);
        Put(file, "icns", all.ToArray());
    }

    static void Put(Stream file, string name, byte[] content)
    {
        Span<byte> length = stackalloc byte[4];
        BinaryPrimitives.WriteInt32BigEndian(length, 8 + content.Length);
        file.Write(Encoding.ASCII.GetBytes(name));
        file.Write(length);
        file.Write(content);
    }

    static byte[] Draw(int size)
    {
        using var print = new Emblem().Print(size / 256f);
        using var png = print.Image.Encode(SKEncodedImageFormat.Png, 100);
        return png.ToArray();
    }
}
