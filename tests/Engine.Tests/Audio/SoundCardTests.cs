using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace Roamly.Engine.Tests.Audio;

/// <summary>Records what the sound card would play, at the speed at which it plays.</summary>
public sealed class SoundCardTests : IDisposable
{
    const int Moment = OggOpus.Rate / 100;

    readonly string _file = Path.GetTempFileName();
    readonly SoundCard _card;

    public SoundCardTests()
    {
        SDL_SetHint(SDL_HINT_AUDIO_DRIVER, "disk"u8);
        SDL_SetHint(SDL_HINT_AUDIO_DISK_OUTPUT_FILE, _file);
        _card = new();
    }

    public void Dispose()
    {
        SDL_ResetHint(SDL_HINT_AUDIO_DRIVER);
        SDL_ResetHint(SDL_HINT_AUDIO_DISK_OUTPUT_FILE);
        File.Delete(_file);
    }

    /// <summary>Lets the card play so much more, however long that takes.</summary>
    void Record(float seconds)
    {
        long end = new FileInfo(_file).Length + (long)(seconds * OggOpus.Rate) * 2 * sizeof(float);
        Assert.True(
            SpinWait.SpinUntil(() => new FileInfo(_file).Length >= end, TimeSpan.FromMinutes(1)),
            "The card plays nothing."
        );
    }

    /// <summary>On a busy machine a sound may begin late.</summary>
    void WaitForSound() =>
        Assert.True(
            SpinWait.SpinUntil(() => File.ReadAllBytes(_file).AsSpan().ContainsAnyExcept((byte)0), TimeSpan.FromMinutes(1)),
            "Nothing is heard."
        );

    /// <summary>The left channel of the whole recording.</summary>
    float[] Recording()
    {
        _card.Dispose();
        var both = MemoryMarshal.Cast<byte, float>(File.ReadAllBytes(_file));
        float[] left = new float[both.Length / 2];
        for (int i = 0; i < left.Length; i++)
            left[i] = both[i * 2];
        return left;
    }

    /// <summary>The peak of each hundredth of a second.</summary>
    static float[] Peaks(float[] recording) => [.. recording.Chunk(Moment).Select(part => part.Max(MathF.Abs))];

    static float LargestStep(float[] recording) => recording.Zip(recording.Skip(1), (a, b) => MathF.Abs(b - a)).Max();

    [Fact]
    public void A_sound_that_is_cut_off_fades_without_a_click()
    {
        var sound = _card.Play(Tones.Clip(3), .5f, loops: false);
        WaitForSound();
        Record(.4f);
        sound.Stop();
        Record(.2f);
        float[] recording = Recording();
        Assert.InRange(Peaks(recording).Count(peak => peak is > .2f and < .27f), 10, 200);
        int fade =
            Array.FindLastIndex(recording, sample => sample != 0)
            - Array.FindLastIndex(recording, sample => MathF.Abs(sample) > .23f);
        Assert.InRange(fade, 300, 600);
        Assert.True(LargestStep(recording) < .015f);
    }

    [Fact]
    public void Music_goes_round_and_changes_its_volume_at_once()
    {
        var music = _card.Play(Tones.Clip(.5f, loop: true), 1, loops: true);
        WaitForSound();
        Record(.8f);
        music.Volume = .2f;
        Record(.3f);
        float[] peaks = Peaks(Recording());
        int start = Array.FindIndex(peaks, peak => peak > .4f);
        int change = Array.FindIndex(peaks, start, peak => peak < .4f);
        Assert.InRange(change - start, 50, 300);
        Assert.All(peaks[(change + 1)..^2], peak => Assert.InRange(peak, .08f, .12f));
    }
}
