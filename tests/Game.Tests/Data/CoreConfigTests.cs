namespace Code.Data.Tests;

public sealed class CoreConfigTests
{
    [Fact]
    public void The_order_repeats_without_end()
    {
        using var journey = new Journey("a b c d");
        var config = journey.Config;
        var request = journey.At(9);
        var level = new PlacedLevel(request, config, journey);

        Assert.Equal(("b", "B", 9, 3), (level.GetId(), level.GetName(), request.Iter, request.Loop));
        Assert.Equal("a", config.GetLevel(12).ID);
        Assert.Equal((3, 3, 4), (config.GetLevelIter("c"), config.GetLevelIter("unknown"), config.GetLevelIter("d")));
        Assert.Equal((3, int.MaxValue / 4 + 1), (config.IterRounding(int.MaxValue), config.CalculateLoop(int.MaxValue)));
    }

    [Theory]
    [InlineData("a b_Double c_BW", "a b_Double c_BW")]
    [InlineData("c moon a c moon_BW", "c a")]
    [InlineData("moon", "a b c")]
    [InlineData("", "a b c")]
    public void An_order_of_known_levels_comes_out_of_any_configuration(string configured, string order)
    {
        using var journey = new Journey("a");
        journey.Start(configured, known: "a b feast c");
        Assert.Equal(order, journey.Order);
    }

    [Fact]
    public void A_level_in_another_mode_is_a_copy_with_progress_of_its_own()
    {
        using var journey = new Journey("a");
        journey.Start("a b_BW", known: "a b");
        var copy = journey.Config.GetLevel("b_BW")!;
        Assert.Equal("b", copy.DisplayedName);
        Assert.Equal("b", CoreConfig.GetIDWithoutPostfix(copy.ID));
        Assert.Null(journey.Config.GetLevel("b"));
        Assert.Equal("b", journey.Config.GetLevelByUid("b")!.ID);
    }
}
