using System.Numerics;

namespace Roamly.Engine.Tests.Motion;

public sealed class TweenTests : IDisposable
{
    readonly HeadlessHost _host = new();
    readonly Transform _thing = new SceneObject("thing").Transform;
    readonly List<string> _calls = [];

    public void Dispose() => _host.Dispose();

    float X => _thing.LocalPosition.X;

    Tween<float> Move(float x, float seconds) => _thing.MoveLocalXTo(x, seconds).With(Ease.Linear);

    [Fact]
    public void It_starts_from_what_it_finds_at_its_turn_and_ends_exactly()
    {
        Move(10, .1f).Delay(.05f).Then(() => _calls.Add($"end {Time.Frame}"));
        _thing.LocalPosition = new(4, 0, 0);
        _host.Run(3);
        Assert.Equal(4, X, .001f);
        _host.Run(3);
        Assert.Equal(7, X, .001f);
        _host.Run(3);
        Assert.Equal(10, X);
        Assert.Equal(["end 9"], _calls);
        _host.Run();
        Assert.Equal(0, _host.App.Motion.Tweens.Count);
    }

    [Fact]
    public void A_given_start_holds_at_once_even_when_delayed()
    {
        new Sequence().Append(Move(10, 1).From(3).Delay(1)).Delay(1);
        Assert.Equal(3, X);
    }

    [Theory]
    [InlineData(Loop.Restart, 5)]
    [InlineData(Loop.YoYo, 5)]
    [InlineData(Loop.Incremental, 15)]
    public void Passes_follow_each_other(Loop loop, float after)
    {
        var tween = Move(10, .2f).Repeat(loop);
        _host.Run(18);
        Assert.Equal(after, X, .001f);
        tween.Complete();
        Assert.Equal(10, X);
        _host.Run(5);
        Assert.Equal(10, X);
    }

    [Fact]
    public void Kill_stops_and_complete_jumps()
    {
        Tween Fresh(string name) => Move(X + 10, .1f).Then(() => _calls.Add(name));
        var killed = Fresh("killed");
        _host.Run(3);
        killed.Kill();
        _host.Run(9);
        Assert.Equal(5, X, .001f);
        Fresh("silent").Complete(silently: true);
        Fresh("mine").Of(this);
        Fresh("other").Kill();
        Tween.CompleteAll(this);
        Tween.CompleteAll(this);
        Assert.Equal(25, X, .001f);
        Assert.Equal(["mine"], _calls);
        Fresh("of the target");
        Tween.KillAll(_thing);
        _host.Run(9);
        Assert.Equal(25, X, .001f);
    }

    [Fact]
    public void A_sequence_plays_one_after_the_other_and_side_by_side()
    {
        var sequence = new Sequence()
            .Call(() => _calls.Add($"first {Time.Frame}"))
            .Append(Move(10, .1f).Then(() => _calls.Add($"moved {Time.Frame}")))
            .Join(_thing.ScaleTo(2, .05f).Repeat(Loop.YoYo, 2))
            .Join(_thing.TurnTo(5, .04f).Repeat(Loop.YoYo))
            .Wait(.05f)
            .Append(Move(0, .1f))
            .Call(() => _calls.Add($"last {Time.Frame}"))
            .Then(() => _calls.Add("end"));
        _host.Run(3);
        Assert.Equal(2, _thing.LocalScale.X, .001f);
        _host.Run(6);
        Assert.Equal(10, X, .001f);
        Assert.Equal(1, _thing.LocalScale.X);
        _host.Run(3);
        Assert.Equal(5, X, .001f);
        _host.Run(3);
        Assert.Equal(["first 1", "moved 6", "last 15", "end"], _calls);
        float angle = _thing.LocalAngle;
        _host.Run(2);
        Assert.Equal((0, angle), (X, _thing.LocalAngle));
        Assert.False(sequence.IsRunning);
    }

    [Fact]
    public void A_sequence_repeats_what_it_holds()
    {
        _thing.LocalPosition = new(1, 0, 0);
        new Sequence()
            .Append(Move(2, .1f).Repeat(Loop.Incremental, 9))
            .Call(() => _calls.Add($"{Time.Frame}"))
            .Repeat(Loop.Restart);
        _host.Run(51);
        Assert.Equal(9.5f, X, .001f);
        _host.Run(6);
        Assert.Equal(1.5f, X, .001f);
        _host.Run(54);
        Assert.Equal(1.5f, X, .001f);
        Assert.Equal(["54", "108"], _calls);
    }

    [Fact]
    public void A_long_frame_skips_nothing()
    {
        new Sequence().Append(Move(10, .02f)).Call(() => _calls.Add("a")).Append(Move(3, .02f)).Call(() => _calls.Add("b"));
        _host.App.Frame(.1);
        Assert.Equal(3, X);
        Assert.Equal(["a", "b"], _calls);
    }

    [Fact]
    public void Waiting_ends_with_the_tween_however_it_ends()
    {
        async Task Wait(string name, Tween tween, CancellationToken token = default)
        {
            try
            {
                await tween.WaitForEnd(token);
                _calls.Add($"{name} {Time.Frame}");
            }
            catch (OperationCanceledException)
            {
                _calls.Add($"{name} cancelled");
            }
        }
        using var stop = new CancellationTokenSource();
        var (killed, cancelled) = (Move(10, 1), Move(10, 1));
        Wait("complete", Move(10, .05f)).Forget();
        Wait("killed", killed).Forget();
        Wait("token", cancelled, stop.Token).Forget();
        Wait("nothing", Move(10, 0)).Forget();
        _host.Run();
        killed.Kill();
        stop.Cancel();
        Assert.False(cancelled.IsRunning);
        _host.Run(2);
        Assert.Equal(["nothing 1", "killed 2", "token cancelled", "complete 3"], _calls);
    }

    [Fact]
    public void It_ends_silently_with_its_target_or_owner_and_at_every_scene_load()
    {
        var owner = new SceneObject("owner");
        var stays = new SceneObject("stays");
        _host.App.World.Scenes.Keep(stays);
        Tween[] tweens =
        [
            Move(1, 1),
            Tween.Value(0, 1, 1, _ => { }).Of(owner.Add<Camera>()),
            new Sequence().Append(stays.Transform.ScaleTo(2, 1)),
        ];
        foreach (var tween in tweens)
            tween.Then(() => _calls.Add("never"));
        _thing.Object.Destroy();
        owner.Destroy();
        _host.Run(2);
        Assert.Equal([false, false, true], tweens.Select(tween => tween.IsRunning));
        _host.App.World.Scenes.Create("next");
        Assert.False(tweens[2].IsRunning);
        _host.Run(90);
        Assert.Empty(_calls);
    }

    [Fact]
    public void A_mistake_in_a_call_ends_only_its_own_tween()
    {
        Tween.Value(0, 1, 1, value => _ = value > .1f ? throw new InvalidOperationException("a mistake") : 0);
        Move(10, .5f);
        _host.Run(30);
        Assert.Equal(10, X);
    }

    [Fact]
    public void Only_what_moves_has_the_world_drawn_anew_and_nothing_makes_garbage()
    {
        var sequence = new Sequence().Append(Move(10, .1f)).Wait(99).Repeat(Loop.Restart);
        _thing.TurnTo(90, 2).Repeat(Loop.YoYo);
        var player = _thing.Object.Add<ClipPlayer>();
        player.Clip = new Clip { Loops = true }
            .Scale(_thing, (0, 1), (.2f, 2))
            .Call(.1f, () => { });
        player.Play();
        _host.Run(60);
        long before = GC.GetAllocatedBytesForCurrentThread();
        _host.Run(60);
        Assert.Equal(before, GC.GetAllocatedBytesForCurrentThread());
        Tween.KillAll(_thing);
        player.Stop();
        _host.App.World.IsChanged = false;
        _host.Run(10);
        Assert.True(sequence.IsRunning);
        Assert.False(_host.App.World.IsChanged);
    }

    [Fact]
    public void Turns_take_the_shortest_way_and_spins_every_round()
    {
        _thing.LocalAngle = 170;
        _thing.TurnTo(-170, 1).With(Ease.Linear);
        _host.Run(30);
        Assert.Equal(180, MathF.Abs(_thing.LocalAngle), .01f);
        _host.Run(30);
        var half = _thing.SpinTo(-170 + 720, 1).With(Ease.Linear);
        _host.Run(15);
        Assert.Equal(10, _thing.LocalAngle, .01f);
        Assert.True(half.IsRunning);
    }

    [Fact]
    public void A_circle_keeps_its_distance_and_a_shake_comes_back()
    {
        var rect = new SceneObject("rect", rectangle: true).Rect;
        rect.AnchoredPosition = new(0, -5);
        var circle = rect.CircleBy(Vector2.Zero, 90, .1f).With(Ease.Linear).Repeat(Loop.Incremental);
        _host.Run(12);
        Assert.Equal(0, (rect.AnchoredPosition - new Vector2(0, 5)).Length(), .001f);
        circle.Kill();
        rect.Shake(1, 8);
        float furthest = 0;
        for (int i = 0; i < 60; i++)
        {
            _host.Run();
            furthest = MathF.Max(furthest, (rect.AnchoredPosition - new Vector2(0, 5)).Length());
        }
        Assert.InRange(furthest, 2, 8);
        Assert.Equal(new Vector2(0, 5), rect.AnchoredPosition);
    }

    [Fact]
    public void Eases_begin_and_end_where_they_must()
    {
        Ease[] all =
        [
            Ease.Linear,
            Ease.In,
            Ease.Out,
            Ease.InOut,
            Ease.Back,
            Ease.InBack,
            Ease.Soft,
            Ease.InQuad,
            Ease.OutQuad,
            Ease.OutQuart,
            Ease.OutSine,
        ];
        Assert.All(all, ease => Assert.Equal((0, 1), (ease.At(0), ease.At(1))));
        Assert.InRange(Ease.Back.At(.7f), 1.03f, 1.1f);
        Assert.InRange(Ease.InBack.At(.3f), -.1f, -.03f);
    }
}
