using System.Globalization;

namespace Roamly.Game.Tests;

public sealed class ByteSizeTests
{
    [Theory]
    [InlineData(999, "999 B")]
    [InlineData(1000, "1 KB")]
    [InlineData(1500, "1.5 KB")]
    [InlineData(999_999, "999.999 KB")]
    [InlineData(1_234_567, "1.235 MB")]
    [InlineData(999_999_999, "1,000 MB")]
    [InlineData(1_000_000_000_000_000, "1 PB")]
    public void A_size_is_told_in_the_largest_unit_that_fits(long bytes, string words) =>
        Assert.Equal(words, ByteSize.FromBytes(bytes).ToHumanReadableString(CultureInfo.InvariantCulture));

    [Fact]
    public void No_size_is_below_zero()
    {
        Assert.Equal(1999, ByteSize.FromKiloBytes(1.9999).Bytes);
        Assert.Equal(0, ByteSize.FromKiloBytes(-.0004).Bytes);
        Assert.Throws<ArgumentException>(() => ByteSize.Zero - ByteSize.Byte);
        Assert.Throws<ArgumentException>(() => ByteSize.FromGigaBytes(double.PositiveInfinity));
    }
}
