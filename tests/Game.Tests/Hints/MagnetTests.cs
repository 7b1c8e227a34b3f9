namespace Code.Tests;

public sealed class MagnetTests : IDisposable
{
    readonly HudStage _stage = new();

    public void Dispose() => _stage.Dispose();

    [Theory]
    [InlineData(7, "1 2 3 4")]
    [InlineData(2, "1 2")]
    public void It_finds_the_nearest_items_one_by_one_and_gives_the_level_back(int items, string expected)
    {
        for (int i = items; i > 0; i--)
            _stage.AddThing($"{i}", new(i, -1));
        _stage.Play();
        List<string> found = [],
            landed = [];
        _stage.Get<IPickObserver>().Pick += item => found.Add(item.Type);
        _stage.Get<IItemPickAnimation>().Complete += item => landed.Add(item.Type);
        float size = _stage.Cameras.GameplayCamera.OrthographicSize;
        var magnet = _stage.Get<IMagnetHint>();

        magnet.Use();
        _stage.Host.RunUntil(() => found.Count == expected.Split().Length);
        Assert.Equal(["open TouchBlocker"], _stage.Asked);
        Assert.Equal(expected.Split(), found);
        Assert.Empty(landed);
        Assert.Equal(6, _stage.Cameras.GameplayCamera.OrthographicSize, .001f);
        _stage.Host.RunUntil(() => !magnet.IsActive);
        _stage.Host.Run(90);
        Assert.Equal(expected.Split(), landed.Order());
        Assert.Equal(["open TouchBlocker", "close TouchBlocker"], _stage.Asked);
        Assert.Equal(size, _stage.Cameras.GameplayCamera.OrthographicSize, .001f);

        // Ordinary finds fly again.
        if (_stage.Hidden.Count == 0)
            return;
        _stage.Hidden[0].PickTrigger();
        _stage.Host.RunUntil(() => landed.Count == found.Count);
    }

    [Fact]
    public void Leaving_the_level_in_the_middle_leaves_nothing_behind()
    {
        _stage.AddThing("cat", new(3, 0));
        _stage.Play();
        var magnet = _stage.Get<MagnetHint>();
        magnet.Use();
        _stage.Host.Run(30);
        magnet.Dispose();
        Assert.Equal((false, "close TouchBlocker"), (magnet.IsActive, _stage.Asked[^1]));
        _stage.Host.Run(120);
        Assert.Single(_stage.Hidden);
        Assert.Equal(2, _stage.Asked.Count);
    }
}
