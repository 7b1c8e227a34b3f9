using Roamly.Engine;

namespace Code.Tests;

public sealed class AudioTests : IDisposable
{
    const float FadeDuration = .1f;

    readonly HeadlessHost _host = new();
    readonly SoundFolder _folder;
    readonly Prefs _prefs = new(new());
    readonly Music _music;

    public AudioTests()
    {
        _folder = new(_host, "music/a", "music/b", "sounds/pick");
        AppHost.Configure();
        var content = new AddressablesService();
        var start = content.InitializeAsync(default, null);
        _host.RunUntil(() => start.IsCompleted);
        _music = new(content, _prefs, new() { FadeDuration = FadeDuration });
        _music.Initialize();
    }

    public void Dispose()
    {
        _host.Dispose();
        _folder.Dispose();
    }

    IEnumerable<string> Heard => _host.Sounds.All.Select(sound => $"{sound.Clip}{(sound.WasStopped ? " stopped" : "")}");

    SoundLog.Sound Last => _host.Sounds.All[^1];

    void PlayUntilHeard(string key)
    {
        _music.Play(new(key));
        _host.RunUntil(() => _host.Sounds.All.Any(sound => sound.Clip == key));
    }

    [Fact]
    public void A_soft_change_fades_the_old_piece_out_and_the_new_one_in()
    {
        PlayUntilHeard("music/a");
        _music.SetVolume(.5f);
        _music.SoftPlay(new("music/b"));
        _host.Run(3);
        Assert.Equal(.25f, Last.Volume, .01f);
        Assert.Equal(.5f, _music.GetVolume());
        _host.RunUntil(() => _host.Sounds.All.Count == 2);
        Assert.True(Last.Volume < .15f);
        _host.Run(7);
        Assert.Equal(.5f, Last.Volume);
        Assert.Equal(["music/a stopped", "music/b"], Heard);
        Assert.True(Last.Loops);
    }

    [Fact]
    public void Only_the_last_of_several_changes_is_heard_and_at_full_volume()
    {
        PlayUntilHeard("music/a");
        _music.SoftPlay(new("music/a"));
        _host.Run(3);
        _music.SoftPlay(new("music/a"));
        _music.Play(new("music/b"));
        _host.RunUntil(() => _host.Sounds.All.Count == 2);
        _host.Run(20);
        Assert.Equal(["music/a stopped", "music/b"], Heard);
        Assert.Equal(1, Last.Volume);
    }

    [Fact]
    public void Music_that_cannot_be_loaded_leaves_the_old_piece_as_loud_as_before()
    {
        PlayUntilHeard("music/a");
        _music.SoftPlay(new("music/none"));
        _host.Run(5);
        Assert.True(Last.Volume < .5f);
        _host.RunUntil(() => Last.Volume == 1);
        Assert.Equal(["music/a"], Heard);
    }

    [Fact]
    public void The_switch_silences_the_music_and_is_remembered()
    {
        PlayUntilHeard("music/a");
        _music.SetState(false);
        Assert.Equal(["music/a stopped"], Heard);
        _music.Play(new("music/b"));
        _host.Run(60);
        _music.SetState(true);
        _host.RunUntil(() => Last.Clip == "music/b");
        _music.SetState(false);
        Assert.False(new Prefs(new()).Music);
    }

    [Fact]
    public void Effects_and_answers_to_touches_obey_their_own_switches()
    {
        var sound = new Sound(_prefs, new());
        sound.Initialize();
        var clip = new AudioClip("effect", SoundFolder.Silence);
        sound.Play(clip);
        sound.Play(clip);
        sound.SetState(false);
        sound.Play(clip);
        Assert.Equal(["effect stopped", "effect"], Heard);
        var touch = new Vibro(_prefs);
        touch.Initialize();
        touch.Play(HapticType.Heavy);
        touch.Play((HapticType)99);
        touch.Play(HapticType.Soft);
        _host.RunUntil(() => _host.Sounds.All.Count == 3);
        Assert.Equal(["effect stopped", "effect", "sounds/pick"], Heard);
        touch.SetState(false);
        touch.Play(HapticType.Soft);
        Assert.Equal(3, _host.Sounds.All.Count);
    }
}
