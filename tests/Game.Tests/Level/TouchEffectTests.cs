using System.Numerics;
using Roamly.Engine;

namespace Code.Tests;

public sealed class TouchEffectTests
{
    [Theory]
    [InlineData("cloud_v1", "miss_cloud")]
    [InlineData("cross_v1", "miss_cross")]
    [InlineData("", "miss_cross")]
    public void A_miss_is_felt_and_marked_where_it_was_and_the_mark_goes_by_itself(string style, string mark)
    {
        using var stage = new InputStage(missStyle: style);
        stage.Play();
        var point = new Vector2(300, 1200);
        var place = stage.Under(point);
        stage.Host.Tap(point);
        Assert.Equal([HapticType.Warning], stage.Felt);
        var effect = Assert.Single(Marks(stage));
        Assert.Equal(mark, effect.Name);
        Assert.Equal(new Vector3(place, 0), effect.Transform.Position);
        stage.Host.Run(60);
        Assert.Empty(Marks(stage));
    }

    [Fact]
    public void Misses_can_go_unanswered_while_finds_are_still_felt()
    {
        using var stage = new InputStage();
        stage.AddThing("duck", Vector3.Zero);
        stage.Play();
        stage.Get<ICoreFX>().DisableMissClick();
        stage.Host.Tap(new(300, 1200));
        stage.Host.Tap(stage.Middle);
        Assert.Equal([HapticType.Soft], stage.Felt);
        Assert.Empty(Marks(stage));
    }

    static IEnumerable<SceneObject> Marks(InputStage stage) =>
        stage.Host.App.World.Scenes.Active.Roots.Where(static root => root.Name.StartsWith("miss"));
}
