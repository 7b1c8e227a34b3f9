namespace Code.Data.Tests;

public sealed class LevelPackTests
{
    static LevelPack Packs(Journey journey) =>
        new(journey.Progress, journey.Config, AppHost.RemoteConfig.Get<LevelPackData[]>("pack_limit"));

    [Theory]
    [InlineData(
        """[{"Levels":"0-1, 3","PackCount":5},{"Levels":"2-2,x,7-6","PackCount":6},{"Levels":"","PackCount":7}]""",
        "5 5 6 5 7 7 7"
    )]
    [InlineData("""[{"Levels":"3","PackCount":5}]""", "5 5 5 5 5 5 5")]
    [InlineData("""[{"Levels":"0-2147483647","PackCount":5},{"PackCount":6}]""", "5 5 5 5 5 5 5")]
    [InlineData("[]", "12 12 12 12 12 12 12")]
    [InlineData("{damaged", "12 12 12 12 12 12 12")]
    public void Each_place_of_the_order_has_its_pack(string limits, string counts)
    {
        using var journey = new Journey("a") { PackLimit = limits };
        journey.Start("a b c d");
        var packs = Packs(journey);
        Assert.Equal(counts, string.Join(' ', Enumerable.Range(0, 7).Select(iter => packs.GetPack(iter).PackCount)));
    }

    [Fact]
    public void A_level_that_was_started_keeps_its_composition_until_the_next_pass()
    {
        using var journey = new Journey("a") { PackLimit = """[{"PackCount":8,"Timer":60}]""" };
        journey.Start("a b");
        Packs(journey).GetPack(0);
        journey.Progress.GetData(0)!.FindItem.Add("bell");
        journey.Progress.SaveProgress();

        journey.PackLimit = """[{"PackCount":12,"Timer":90}]""";
        journey.Start("a b");
        Assert.Equal((8, 90), (Packs(journey).GetPack(0).PackCount, Packs(journey).GetPack(0).Timer));
        Assert.Equal(12, Packs(journey).GetPack(int.MaxValue).PackCount);
        Assert.Equal(12, Packs(journey).GetPack(1).PackCount);

        var won = journey.Progress.GetData(0)!;
        won.FindItem.Clear();
        won.Loop = 1;
        Assert.Equal(8, Packs(journey).GetPack(0).PackCount);
        Assert.Equal(12, Packs(journey).GetPack(2).PackCount);
    }
}
