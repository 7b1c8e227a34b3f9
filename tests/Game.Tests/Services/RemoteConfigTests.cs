using Roamly.Engine;

namespace Code.Tests;

public sealed class RemoteConfigTests : IDisposable
{
    readonly HeadlessHost _host = new();

    public RemoteConfigTests()
    {
        var start = AppHost.InitializeAsync();
        Assert.True(start.IsCompletedSuccessfully);
        Config.Record = new()
        {
            item_scale = 2,
            level_quality = "High",
            progression = """{"ID":"main","Levels":["a","b"]}""",
            camera_zoom = """{"Double":{"Min":1.5,"Names":{"x":"deep"}}}""",
        };
    }

    static PelloqConfig Config => PelloqManager.Instance.Config;

    public void Dispose() => _host.Dispose();

    [Fact]
    public void Every_kind_of_value_can_be_read()
    {
        Assert.Equal((true, 2), Read<int>("item_scale"));
        Assert.Equal((true, true), Read<bool>("item_scale"));
        Assert.Equal((true, LevelQuality.High), Read<LevelQuality>("level_quality"));
        Assert.Equal((true, "magnifier"), Read<string>("hint_types_available"));
        Assert.Equal(["a", "b"], Read<Order>("progression").Value!.Levels);
        Assert.Equal((true, 1.5f), Read<float>("camera_zoom/Double/Min"));
        Assert.Equal((true, "deep"), Read<string>("camera_zoom/Double/Names/x"));
        Assert.Equal((true, null), Read<Order>("offer_data"));
    }

    [Theory]
    [InlineData("shop_design")]
    [InlineData("Item_scale")]
    [InlineData("game_mode")]
    [InlineData("progression")]
    [InlineData("game_mode/Url")]
    [InlineData("camera_zoom/Double//x")]
    [InlineData("camera_zoom/Double/")]
    [InlineData("camera_zoom/Double/Names")]
    public void What_is_not_there_or_something_else_reads_as_nothing(string key)
    {
        Assert.Equal((false, 0), Read<int>(key));
        Assert.Equal((false, false), Read<bool>(key));
        Assert.Equal((false, LevelQuality.Default), Read<LevelQuality>(key));
    }

    [Fact]
    public void A_record_is_read_once_until_the_configuration_changes()
    {
        var first = Read<Order>("progression").Value;
        Assert.Same(first, Read<Order>("progression").Value);

        Config.Record = new() { progression = """{"Levels":["c"]}""" };
        Assert.Equal(["c"], Read<Order>("progression").Value!.Levels);
    }

    static (bool Found, T? Value) Read<T>(string key) => (AppHost.RemoteConfig.TryGetValue(key, out T? value), value);

    sealed class Order
    {
        public List<string> Levels { get; set; } = [];
    }
}
