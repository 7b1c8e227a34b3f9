namespace Roamly.Engine.Tests.Motion;

public sealed class ClipTests : IDisposable
{
    readonly HeadlessHost _host = new();
    readonly SceneObject _thing = new("thing", rectangle: true);
    readonly List<string> _calls = [];
    readonly ClipPlayer _player;

    public ClipTests() => _player = _thing.Add<ClipPlayer>();

    public void Dispose() => _host.Dispose();

    void Note(string what) => _calls.Add($"{what} {Time.Frame}");

    [Fact]
    public void Keys_set_places_looks_and_flags()
    {
        var group = _thing.Add<CanvasGroup>();
        var child = new SceneObject("child", _thing.Transform);
        _player["open"] = new Clip()
            .Move(_thing.Rect, (0, new(0, 60)), (.1f, new(10, 0), Ease.Linear))
            .Scale(_thing.Rect, (0, 2), (.05f, 1, Ease.Linear))
            .Fade(group, (.05f, .2f), (.1f, 1))
            .Show(child, (0, false), (.05f, true));
        _player.Play("open");
        Assert.Equal((60, .2f, false), (_thing.Rect.AnchoredPosition.Y, group.Alpha, child.IsActive));
        _host.Run(3);
        Assert.Equal(30, _thing.Rect.AnchoredPosition.Y, .001f);
        Assert.Equal((1, true), (_thing.Rect.LocalScale.X, child.IsActive));
        _host.Run(3);
        Assert.Equal((new(10, 0), 1), (_thing.Rect.AnchoredPosition, group.Alpha));
        Assert.False(_player.IsPlaying);
        _player.Rewind();
        Assert.Equal((60, false), (_thing.Rect.AnchoredPosition.Y, _player.IsPlaying));
        Assert.Contains("open", Assert.Throws<KeyNotFoundException>(() => _player.Play("close")).Message);
    }

    [Theory]
    [InlineData(1, false, "a 1, b 3, end 6")]
    [InlineData(5, false, "a 1, b 1, end 2")]
    [InlineData(1, true, "a 1, b 3, end 6, a 6, b 9, end 12, a 12")]
    [InlineData(5, true, "a 1, b 1, end 2, a 2, b 2, end 3, a 3, b 3, end 4, a 4, b 5, end 5, a 5")]
    public void Each_call_comes_once_in_a_pass(int sixtieths, bool loops, string calls)
    {
        _player.Clip = new Clip { Loops = loops }
            .Call(.1f, () => Note("end"))
            .Call(0, () => Note("a"))
            .Call(.05f, () => Note("b"));
        _player.Play();
        for (int i = 0; i < (sixtieths == 1 ? 12 : 5); i++)
            _host.App.Frame(sixtieths / 60.0);
        Assert.Equal(calls, string.Join(", ", _calls));
    }

    [Fact]
    public void A_call_may_start_another_clip_stop_or_destroy()
    {
        _player["next"] = new Clip().Call(.03f, () => Note("next")).Call(.03f, _thing.Destroy).Call(1, () => Note("never"));
        _player.Clip = new Clip { Loops = true }
            .Call(.01f, () => _player.Play("next"))
            .Call(.01f, () => Note("never"));
        _player.Play();
        _host.App.Frame(.1);
        _host.Run(9);
        Assert.Equal(["next 3"], _calls);
        Assert.True(_thing.IsDestroyed);
    }

    [Fact]
    public void It_stands_still_at_speed_0_and_while_its_object_is_off()
    {
        _player.Clip = new Clip().Turn(_thing.Transform, (0, 0), (.1f, 90, Ease.Linear));
        _player.PlaysAtOnce = true;
        _player.Play();
        _host.Run(2);
        _player.Clip.Speed = 0;
        _host.App.World.IsChanged = false;
        _host.Run(5);
        Assert.Equal(30, _thing.Transform.LocalAngle, .01f);
        Assert.False(_host.App.World.IsChanged);
        _player.Clip.Speed = 1;
        _thing.IsActive = false;
        _host.Run(5);
        Assert.Equal(30, _thing.Transform.LocalAngle, .01f);
        _thing.IsActive = true;
        Assert.Equal(0, _thing.Transform.LocalAngle);
    }

    [Fact]
    public void A_curve_goes_smoothly_through_its_keys_and_serves_as_an_ease()
    {
        var hill = new Curve(new(1, 4, Out: 2), new(3, 0), new(4, 1, In: 1));
        Assert.Equal([4, 4, 2.5f, 0, 1, 1], new[] { -1, 1, 2, 3, 4, 9f }.Select(hill.At));
        Assert.Equal(0, new Curve().At(3));
        Ease ease = hill;
        Assert.Equal([4, 2.5f, 0, 1], new[] { 0, .5f, .75f, 1 }.Select(ease.At));
        Assert.Equal(.3f, ((Ease)new Curve()).At(.3f), .0001f);
        var heavy = new Curve(new(0, 0, OutWeight: .9f), new(1, 1, InWeight: .1f));
        Assert.Equal(.5f, Curve.Straight.At(.5f), .0001f);
        Assert.InRange(heavy.At(.5f), .05f, .3f);
    }
}
