/*
 * Turns byte counts into text for people, in decimal units.
 */
namespace Code.Services.Addressables;

public static class ByteSizeExtensions
{
    /// <summary>
    /// Largest first, because the search below takes the first unit that is not larger than the
    /// size.
    /// </summary>
    static readonly (long Bytes, string Postfix)[] Units =
    [
        (ByteSize.BytesInPetaByte, ByteSize.PetaBytePostfix),
        (ByteSize.BytesInTeraByte, ByteSize.TeraBytePostfix),
        (ByteSize.BytesInGigaByte, ByteSize.GigaBytePostfix),
        (ByteSize.BytesInMegaByte, ByteSize.MegaBytePostfix),
        (ByteSize.BytesInKiloByte, ByteSize.KiloBytePostfix),
    ];

    /// <summary>In the largest unit that fits, with three decimals at most: "1.5 KB".</summary>
    public static string ToHumanReadableString(this ByteSize size, IFormatProvider provider)
    {
        // 1500 passes over PB to MB and stops at KB, giving 1.5. Rounding comes after the choice
        // of unit, so 999,999,999 bytes read "1,000 MB", not "1 GB".
        foreach (var (bytes, postfix) in Units)
            if (size.Bytes >= bytes)
                return string.Format(provider, "{0:#,#.###} {1}", (double)size.Bytes / bytes, postfix);
        return size.ToString();
    }

    /// <summary>With the exact count in front: "1,500 B (1.5 KB)".</summary>
    public static string ToExpandedHumanReadableString(this ByteSize size, IFormatProvider provider) =>
        size < ByteSize.KiloByte ? size.ToString() : $"{size} ({size.ToHumanReadableString(provider)})";
}
