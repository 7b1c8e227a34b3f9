using System.Collections.Concurrent;
using SDL;
using static SDL.SDL3;

namespace Roamly.Engine;

/// <summary>
/// The loudspeakers. SDL mixes the voices, so that nothing that .NET does can interrupt them; a thread of its own decodes music
/// half a second ahead. Without a sound card the game stays silent.
/// </summary>
public sealed class SoundCard : AudioDevice
{
    readonly ConcurrentQueue<SoundCardVoice> _new = new();
    readonly List<SoundCardVoice> _voices = [];
    readonly AutoResetEvent _work = new(false);
    readonly Thread _thread;
    volatile bool _isPaused,
        _isEnding;
    volatile float _loudness = 1;

    /// <summary>Opens the device in the background. The window comes first, since SDL starts one part after the other.</summary>
    public SoundCard()
    {
        _thread = new(Run) { IsBackground = true, Name = "sound" };
        _thread.Start();
    }

    public override bool IsPaused
    {
        get => _isPaused;
        set
        {
            if (_isPaused == value)
                return;
            _isPaused = value;
            _work.Set();
        }
    }

    /// <summary>Of everything together, from 0 to 1.</summary>
    public float Loudness => _loudness;

    public void Fade(float by)
    {
        float loudness = Math.Clamp(_loudness + by, 0, 1);
        if (loudness == _loudness)
            return;
        _loudness = loudness;
        _work.Set();
    }

    public override void Dispose()
    {
        _isEnding = true;
        _work.Set();
        _thread.Join();
    }

    public override Voice Play(AudioClip clip, float volume, bool loops)
    {
        var voice = new SoundCardVoice(clip, volume, loops, _work);
        _new.Enqueue(voice);
        _work.Set();
        return voice;
    }

    static SDL_AudioSpec Format =>
        new()
        {
            format = SDL_AUDIO_F32,
            channels = 2,
            freq = OggOpus.Rate,
        };

    void Run()
    {
        var device = Open();
        while (!_isEnding)
        {
            while (_new.TryDequeue(out var voice))
                if (device != 0)
                {
                    voice.Open(device, Format);
                    _voices.Add(voice);
                }
            _voices.RemoveAll(static voice => !Go(voice));
            if (device != 0)
                Pause(device);
            _work.WaitOne(_voices.Count > 0 ? SoundCardVoice.Rest : Timeout.Infinite);
        }
        foreach (var voice in _voices)
            voice.Close();
        SDL_CloseAudioDevice(device);
        SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO);
    }

    /// <summary>A damaged piece of music ends, and nothing else.</summary>
    static bool Go(SoundCardVoice voice)
    {
        try
        {
            return voice.Go();
        }
        catch (Exception error)
        {
            Log.Error($"'{voice.Clip}' cannot be played: {error.Message}");
            voice.Close();
            return false;
        }
    }

    void Pause(SDL_AudioDeviceID device)
    {
        SDL_SetAudioDeviceGain(device, _loudness);
        if (_isPaused)
            SDL_PauseAudioDevice(device);
        else
            SDL_ResumeAudioDevice(device);
    }

    static unsafe SDL_AudioDeviceID Open()
    {
        // Half of SDL's usual buffer: a tap is answered within 12 ms.
        SDL_SetHint(SDL_HINT_AUDIO_DEVICE_SAMPLE_FRAMES, "512"u8);
        var format = Format;
        SDL_AudioDeviceID device = 0;
        if (SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO))
            device = SDL_OpenAudioDevice(SDL_AUDIO_DEVICE_DEFAULT_PLAYBACK, &format);
        if (device == 0)
            Log.Info($"No sound: {SDL_GetError()}");
        return device;
    }
}
