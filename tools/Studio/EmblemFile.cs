using Roamly.Illustration.Interface;
using SkiaSharp;

namespace Roamly.Studio;

/// <summary>Writes the emblem as an icon file: a list of PNG images from small to large.</summary>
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

    static byte[] Draw(int size)
    {
        using var print = new Emblem().Print(size / 256f);
        using var png = print.Image.Encode(SKEncodedImageFormat.Png, 100);
        return png.ToArray();
    }
}
