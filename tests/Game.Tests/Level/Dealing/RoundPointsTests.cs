namespace Code.Tests;

public sealed class RoundPointsTests
{
    [Fact]
    public void Each_round_is_mostly_new_and_prefers_the_best_points()
    {
        var own = Enumerable.Range(0, 40).ToArray();
        var last = own;
        var uses = new int[120];
        for (int round = 1; round <= 12; round++)
        {
            int[] now = [.. Among(120, seed: 7).Choose(60, own, round)];
            Assert.Equal(now, Among(120, seed: 7).Choose(60, own, round));
            Assert.Equal(60, now.Distinct().Count());
            Assert.InRange(now.Intersect(last).Count(), 0, 24);
            foreach (int point in now)
                uses[point]++;
            last = now;
        }
        Assert.True(
            uses[..40].Sum() > uses[80..].Sum() * 1.5,
            $"{uses[..40].Sum()} of the best, {uses[80..].Sum()} of the dullest"
        );
    }

    [Fact]
    public void Where_there_is_little_room_more_points_come_again()
    {
        Assert.Equal(60, Among(70, seed: 1).Choose(60, Enumerable.Range(0, 70), 3).Distinct().Count());
        Assert.Equal(5, Among(5, seed: 1).Choose(60, [], 1).Count);
        Assert.Empty(Among(0, seed: 1).Choose(60, [], 1));
    }

    static RoundPoints<int> Among(int points, int seed) => new([.. Enumerable.Range(0, points)], seed);
}
