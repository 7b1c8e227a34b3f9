using System.Numerics;
using Roamly.Engine;

namespace Code.Tests;

public sealed class SpyglassTests : IDisposable
{
    readonly PlayedGame _game = new();

    public void Dispose() => _game.Dispose();

    /// <summary>Pulls the stick for a while, and lets it go.</summary>
    void Pull(Vector2 way, int frames)
    {
        var stick = _game.Find<Joystick>()!;
        var camera = _game.Get<Code.Installer.EnvironmentData>().UICamera;
        var middle = camera.WorldToScreen(stick.Transform.Position);
        _game.Host.Press(new(middle.X, middle.Y));
        _game.Host.Move(new Vector2(middle.X, middle.Y) + way * 100);
        _game.Host.Run(frames);
        Assert.Equal(way, Vector2.Normalize(Knob(stick)));
        _game.Host.Release(new Vector2(middle.X, middle.Y) + way * 100);
        Assert.InRange(Knob(stick).Length(), 0, 1);
    }

    /// <summary>How far it is from the middle of the stick.</summary>
    static Vector2 Knob(Joystick stick)
    {
        var away =
            stick.Knob.PointToWorld(new(stick.Knob.Area.Centre, 0)) - stick.Rect.PointToWorld(new(stick.Rect.Area.Centre, 0));
        return new(MathF.Round(away.X), MathF.Round(away.Y));
    }

    [Fact]
    public void The_stick_leads_the_glass_to_the_edge_and_what_rests_in_it_is_found()
    {
        PelloqManager.Instance.Config.Record.input_version = "v1";
        _game.Play(0);
        _game.Host.Run(120);
        new Cheats().CreateSniperMode();
        _game.Host.Run();
        var camera = _game.Get<Camera>();
        var glass = _game.Find<SpyglassView>()!.Transform;
        Assert.Equal(5, camera.OrthographicSize, .01f);

        // The camera stops at the edge; the glass goes on alone, and comes back first.
        Pull(-Vector2.UnitX, 600);
        Assert.True(glass.LocalPosition.X < -1, "the glass stays in the middle");
        float edge = camera.Transform.Position.X;
        Pull(Vector2.UnitX, 5);
        Assert.Equal(edge, camera.Transform.Position.X);

        var hidden = _game.Get<ILevel>().GetHiddenItems();
        int before = hidden.Count;
        _game.Get<ICameraMover>().Move(hidden[0].Transform.Position - glass.Position);
        glass.LocalPosition += (hidden[0].Transform.Position - glass.Position) with { Z = 0 };
        _game.Host.Run(90);
        Assert.True(hidden.Count < before, "nothing is found");
    }

    [Fact]
    public void Gestures_leave_no_room_for_a_stick()
    {
        _game.Play(0);
        new Cheats().CreateSniperMode();
        Assert.Null(_game.Find<SpyglassView>());
    }
}
