namespace Roamly.Engine.Tests;

public sealed class SeededRandomTests
{
    [Fact]
    public void A_seed_gives_the_same_numbers_for_ever()
    {
        var random = new SeededRandom(42);
        Assert.Equal([1434747710, 302596119, 269548474], new[] { random.Next(), random.Next(), random.Next() });
        Assert.Equal(new Random(int.MinValue).Next(9), new SeededRandom(int.MinValue).Next(9));
    }
}
