/*
 * Wraps a byte count in an immutable value that converts to and from decimal units (1 KB = 1000 B)
 * and binary ones (1 KiB = 1024 B). The From methods and the arithmetic operators end in the one
 * constructor, which refuses negatives, so they need no check of their own. Fractional counts
 * first pass through Of, which turns them into whole bytes. Equality, order and hash rest on Bytes
 * alone, so 1000 B and 1 KB are the same value.
 */
namespace Code.Services.Addressables;

/// <summary>A number of bytes, never below zero, in the units that people read.</summary>
public readonly struct ByteSize : IEquatable<ByteSize>, IComparable<ByteSize>, IComparable
{
    public const long BytesInKiloByte = 1000,
        BytesInMegaByte = BytesInKiloByte * 1000,
        BytesInGigaByte = BytesInMegaByte * 1000,
        BytesInTeraByte = BytesInGigaByte * 1000,
        BytesInPetaByte = BytesInTeraByte * 1000,
        BytesInKibiByte = 1024,
        BytesInMebiByte = BytesInKibiByte * 1024,
        BytesInGibiByte = BytesInMebiByte * 1024,
        BytesInTebiByte = BytesInGibiByte * 1024,
        BytesInPebiByte = BytesInTebiByte * 1024;

    public const string BytePostfix = "B",
        KiloBytePostfix = "KB",
        MegaBytePostfix = "MB",
        GigaBytePostfix = "GB",
        TeraBytePostfix = "TB",
        PetaBytePostfix = "PB",
        KibiBytePostfix = "KiB",
        MebiBytePostfix = "MiB",
        GibiBytePostfix = "GiB",
        TebiBytePostfix = "TiB",
        PebiBytePostfix = "PiB";

    /// <summary>
    /// Built from compile-time constants, so the order of these fields does not matter. Zero equals
    /// default(ByteSize), which skips the constructor and still keeps the rule of no negative
    /// counts.
    /// </summary>
    public static readonly ByteSize Zero = new(0),
        Byte = new(1),
        KiloByte = new(BytesInKiloByte),
        MegaByte = new(BytesInMegaByte),
        GigaByte = new(BytesInGigaByte),
        TeraByte = new(BytesInTeraByte),
        PetaByte = new(BytesInPetaByte),
        KibiByte = new(BytesInKibiByte),
        MebiByte = new(BytesInMebiByte),
        GibiByte = new(BytesInGibiByte),
        TebiByte = new(BytesInTebiByte),
        PebiByte = new(BytesInPebiByte);

    public ByteSize(long bytes) => Bytes = bytes >= 0 ? bytes : throw new ArgumentException("Size must be >= 0.", nameof(bytes));

    public long Bytes { get; }
    /// <summary>
    /// The cast makes the division fractional: 1500 bytes give 1.5, where long division would give
    /// 1. Counts above 2^53 may be rounded by it.
    /// </summary>
    public double KiloBytes => (double)Bytes / BytesInKiloByte;
    public double MegaBytes => (double)Bytes / BytesInMegaByte;
    public double GigaBytes => (double)Bytes / BytesInGigaByte;
    public double TeraBytes => (double)Bytes / BytesInTeraByte;
    public double PetaBytes => (double)Bytes / BytesInPetaByte;
    public double KibiBytes => (double)Bytes / BytesInKibiByte;
    public double MebiBytes => (double)Bytes / BytesInMebiByte;
    public double GibiBytes => (double)Bytes / BytesInGibiByte;
    public double TebiBytes => (double)Bytes / BytesInTebiByte;
    public double PebiBytes => (double)Bytes / BytesInPebiByte;

    public static ByteSize FromBytes(long count) => new(count);

    /// <summary>
    /// 1.2345 KB is 1234.5 bytes and becomes 1234. In Of, a product of 2^63 or more, or NaN, fails
    /// the comparison and is passed on as long.MinValue, so the constructor throws. A tiny negative
    /// such as -0.0001 KB is cut to zero and accepted.
    /// </summary>
    public static ByteSize FromKiloBytes(double count) => Of(count, BytesInKiloByte);

    /// <summary>
    /// A whole number such as 5 picks this overload over the double one and is multiplied without
    /// rounding.
    /// </summary>
    public static ByteSize FromKiloBytes(long count) => new(count * BytesInKiloByte);

    public static ByteSize FromMegaBytes(double count) => Of(count, BytesInMegaByte);

    public static ByteSize FromMegaBytes(long count) => new(count * BytesInMegaByte);

    public static ByteSize FromGigaBytes(double count) => Of(count, BytesInGigaByte);

    public static ByteSize FromGigaBytes(long count) => new(count * BytesInGigaByte);

    public static ByteSize FromTeraBytes(double count) => Of(count, BytesInTeraByte);

    /// <summary>
    /// Takes an int, unlike the smaller units, so a long variable goes to the double overload and
    /// through its range check.
    /// </summary>
    public static ByteSize FromTeraBytes(int count) => new(count * BytesInTeraByte);

    public static ByteSize FromPetaBytes(double count) => Of(count, BytesInPetaByte);

    public static ByteSize FromPetaBytes(int count) => new(count * BytesInPetaByte);

    public static ByteSize FromKibiBytes(double count) => Of(count, BytesInKibiByte);

    public static ByteSize FromKibiBytes(long count) => new(count * BytesInKibiByte);

    public static ByteSize FromMebiBytes(double count) => Of(count, BytesInMebiByte);

    public static ByteSize FromMebiBytes(long count) => new(count * BytesInMebiByte);

    public static ByteSize FromGibiBytes(double count) => Of(count, BytesInGibiByte);

    public static ByteSize FromGibiBytes(long count) => new(count * BytesInGibiByte);

    public static ByteSize FromTebiBytes(double count) => Of(count, BytesInTebiByte);

    public static ByteSize FromTebiBytes(int count) => new(count * BytesInTebiByte);

    public static ByteSize FromPebiBytes(double count) => Of(count, BytesInPebiByte);

    public static ByteSize FromPebiBytes(int count) => new(count * BytesInPebiByte);

    /// <summary>
    /// Two counts that together pass long.MaxValue wrap to a negative number in unchecked
    /// arithmetic, which the constructor refuses.
    /// </summary>
    public static ByteSize operator +(ByteSize a, ByteSize b) => new(a.Bytes + b.Bytes);

    /// <summary>
    /// Taking away more than there is throws: 1 B less 2 B gives -1, which the constructor refuses.
    /// Compare first where that can happen.
    /// </summary>
    public static ByteSize operator -(ByteSize a, ByteSize b) => new(a.Bytes - b.Bytes);

    public static ByteSize operator ++(ByteSize size) => new(size.Bytes + 1);

    public static ByteSize operator --(ByteSize size) => new(size.Bytes - 1);

    public static bool operator ==(ByteSize a, ByteSize b) => a.Bytes == b.Bytes;

    public static bool operator !=(ByteSize a, ByteSize b) => a.Bytes != b.Bytes;

    public static bool operator <(ByteSize a, ByteSize b) => a.Bytes < b.Bytes;

    public static bool operator <=(ByteSize a, ByteSize b) => a.Bytes <= b.Bytes;

    public static bool operator >(ByteSize a, ByteSize b) => a.Bytes > b.Bytes;

    public static bool operator >=(ByteSize a, ByteSize b) => a.Bytes >= b.Bytes;

    public bool Equals(ByteSize other) => Bytes == other.Bytes;

    public override bool Equals(object? obj) => obj is ByteSize other && Equals(other);

    public override int GetHashCode() => Bytes.GetHashCode();

    public int CompareTo(ByteSize other) => Bytes.CompareTo(other.Bytes);

    public int CompareTo(object? obj)
    {
        ArgumentNullException.ThrowIfNull(obj);
        return obj is ByteSize other ? CompareTo(other) : throw new ArgumentException("Argument 'obj' is not a ByteSize.");
    }

    /// <summary>
    /// Digits are grouped by the current culture: 1500 is "1,500 B" in an English one.
    /// </summary>
    public override string ToString() => $"{Bytes:N0} {BytePostfix}";

    /// <summary>Cuts off what is no whole byte. Too much for a count fails like a count below zero.</summary>
    static ByteSize Of(double count, long unit) =>
        count * unit is var bytes && bytes < long.MaxValue ? new((long)bytes) : new(long.MinValue);
}
