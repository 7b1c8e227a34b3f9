using System.Numerics;
using Roamly.Engine;

namespace Code.Tests;

public sealed class MagnifierTests : IDisposable
{
    readonly HudStage _stage = new();

    Camera Camera => _stage.Cameras.GameplayCamera;

    public void Dispose() => _stage.Dispose();

    [Fact]
    public void It_brings_the_nearest_item_into_the_ring_and_lets_nothing_else_be_found()
    {
        var far = _stage.AddThing("dog", new(-1, 5));
        var near = _stage.AddThing("cat", new(4, 1));
        _stage.Play();
        float size = Camera.OrthographicSize;
        _stage.Get<IFocusHint>().Use();
        _stage.Host.Run(60);
        Assert.Equal(["lives rest"], _stage.Asked);
        Assert.Equal(0, _stage.Hud.GameUI.Group.Alpha);
        Assert.Equal(3.6f, Camera.OrthographicSize, .001f);
        var place = _stage.OnScreen(near);
        Assert.Equal(new Vector2(540, 1114), Vector2.Round(place));

        // Neither the dusk nor the other item nor the camera answers.
        far.PickTrigger();
        _stage.Host.Tap(_stage.OnScreen(far));
        _stage.Host.Drag(place - new Vector2(0, 600), place);
        _stage.Host.Run(10);
        Assert.Equal(2, _stage.Hidden.Count);
        Assert.Equal(place, _stage.OnScreen(near));

        // Whoever does not see it is not caught.
        _stage.Host.Tap(new(998, 1820));
        _stage.Host.Tap(new(82, 1820));
        Assert.Equal(["lives rest", "open Settings", "home"], _stage.Asked);
        _stage.Asked.RemoveRange(1, 2);

        _stage.Host.Tap(place + new Vector2(120, 100));
        Assert.Equal([far], _stage.Hidden);
        Assert.Equal(["lives rest", "lives run"], _stage.Asked);

        // On its way back the camera waits for whoever taps.
        _stage.Host.Run(15);
        var spot = _stage.OnScreen(far);
        _stage.Host.Press(spot);
        _stage.Host.Run(6);
        _stage.Host.Release(spot);
        _stage.Host.Run();
        Assert.Empty(_stage.Hidden);
        _stage.Host.Run(60);
        Assert.Equal(size, Camera.OrthographicSize, .001f);
        Assert.Equal(1, _stage.Hud.GameUI.Group.Alpha);
    }

    [Fact]
    public void Used_again_on_the_way_back_it_still_returns_to_the_first_view()
    {
        var things = new[] { _stage.AddThing("cat", new(1, 0)), _stage.AddThing("cat", new(3, 0)) };
        _stage.Play();
        float size = Camera.OrthographicSize;
        foreach (var thing in things)
        {
            _stage.Get<IFocusHint>().Use();
            _stage.Host.Run(50);
            thing.PickTrigger();
            _stage.Host.Run(10);
        }
        Assert.Empty(_stage.Hidden);
        Assert.True(Camera.OrthographicSize < size - .1f);
        _stage.Host.Run(60);
        Assert.Equal(size, Camera.OrthographicSize, .001f);
        _stage.Get<IFocusHint>().Use();
        Assert.False(_stage.Get<IFocusHint>().IsActive);
    }

    /// <summary>The camera stops at the border of the picture, and so does not bring everything to the middle.</summary>
    [Fact]
    public void Its_words_stay_on_the_screen_beside_the_border_of_the_picture()
    {
        _stage.AddThing("cat", new(-20.2f, 0));
        _stage.Play();
        _stage.Get<IFocusHint>().Use();
        _stage.Host.Run(90);
        var shown = _stage.Host.App.World.Scenes.FindAll<HintFacade>().Single();
        float middle = shown.Spot.AnchoredPosition.X + shown.Pill.AnchoredPosition.X,
            half = _stage.Host.App.Screen.Width / 2;
        Assert.True(shown.Spot.AnchoredPosition.X < -half / 2, "the camera has brought it to the middle");
        Assert.InRange(middle - shown.Pill.Size.X / 2, -half, half);
    }
}
