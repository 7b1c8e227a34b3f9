namespace Roamly.Engine.Tests.Audio;

public sealed class AudioSourceTests : IDisposable
{
    readonly HeadlessHost _host = new();
    readonly AudioSource _source = new SceneObject("sound").Add<AudioSource>();

    public void Dispose() => _host.Dispose();

    [Fact]
    public void It_plays_one_clip_at_a_time_for_as_long_as_it_lasts()
    {
        _source.Play();
        Assert.Empty(_host.Sounds.All);
        _source.Clip = Tones.Clip(.1f);
        _source.Volume = .5f;
        _source.Play();
        _source.Volume = .25f;
        _host.Run(5);
        Assert.True(_source.IsPlaying);
        _source.Play();
        _host.Run(5);
        Assert.True(_source.IsPlaying);
        _host.Run(2);
        Assert.False(_source.IsPlaying);
        Assert.Equal([(.25f, true), (.25f, false)], _host.Sounds.All.Select(sound => (sound.Volume, sound.WasStopped)));
    }

    [Fact]
    public void A_loop_ends_with_its_object()
    {
        _source.Clip = Tones.Clip(.1f);
        _source.Loops = true;
        _source.Play();
        _host.Run(60);
        Assert.True(_source.IsPlaying);
        _source.Object.IsActive = false;
        Assert.True(_host.Sounds.All.Single() is { Loops: true, WasStopped: true });
        _source.Play();
        Assert.False(_source.IsPlaying);
    }

    [Fact]
    public void Without_a_sound_card_time_passes_the_same()
    {
        _host.App.Audio = null;
        _source.Clip = Tones.Clip(.1f);
        _source.Play();
        Assert.True(_source.IsPlaying);
        _host.Run(7);
        Assert.False(_source.IsPlaying);
    }
}
