using SDL;
using static SDL.SDL3;

namespace Roamly.Engine;

/// <summary>A clip on its way to the sound card. The game says what it wants of it; the sound card's thread does it.</summary>
sealed unsafe class SoundCardVoice(AudioClip clip, float volume, bool loops, AutoResetEvent work) : Voice
{
    /// <summary>Milliseconds after which music needs its next bytes at the latest.</summary>
    public const int Rest = 100;

    const int FrameBytes = 2 * sizeof(float),
        Ahead = OggOpus.Rate / 2 * FrameBytes;

    /// <summary>A sound that just stopped would click: it fades within 8 ms.</summary>
    const int Fade = OggOpus.Rate * 8 / 1000;

    SDL_AudioStream* _stream;
    OpusLoop? _music;
    float[] _chunk = [];
    float _heard = 1;
    volatile float _volume = volume;
    volatile bool _isStopped;
    bool _isAllThere,
        _isFading;

    public AudioClip Clip => clip;

    public override float Volume
    {
        set
        {
            _volume = value;
            work.Set();
        }
    }

    public override void Stop()
    {
        _isStopped = true;
        work.Set();
    }

    public void Open(SDL_AudioDeviceID device, SDL_AudioSpec format)
    {
        _stream = SDL_CreateAudioStream(&format, &format);
        SDL_SetAudioStreamGain(_stream, _heard = _volume);
        if (clip.Samples != null && !loops)
            PutAll(clip.Samples);
        else
        {
            _music = new(clip.File);
            _chunk = new float[OggOpus.Rate / 10 * 2];
        }
        SDL_BindAudioStream(device, _stream);
    }

    /// <summary>Does what has been asked for since the last time. False when everything has been heard.</summary>
    public bool Go()
    {
        if (_isStopped && !_isFading)
            FadeOut();
        else if (!_isFading && _volume != _heard)
            SDL_SetAudioStreamGain(_stream, _heard = _volume);
        Feed();
        if (!_isAllThere || SDL_GetAudioStreamQueued(_stream) > 0)
            return true;
        Close();
        return false;
    }

    public void Close() => SDL_DestroyAudioStream(_stream);

    void Feed()
    {
        while (!_isAllThere && SDL_GetAudioStreamQueued(_stream) < Ahead)
        {
            int left = (_music!.Length - _music.Position) * 2;
            if (loops || left > _chunk.Length)
            {
                _music.Read(_chunk);
                Put(_chunk);
                continue;
            }
            _music.Read(_chunk.AsSpan(0, left));
            PutAll(_chunk.AsSpan(0, left));
        }
    }

    /// <summary>Takes back what the card has not played yet, except for the next moment, which falls silent.</summary>
    void FadeOut()
    {
        _isFading = true;
        SDL_LockAudioStream(_stream);
        var rest = new float[Fade * 2];
        int frames;
        fixed (float* samples = rest)
            frames = Math.Max(0, SDL_GetAudioStreamData(_stream, (nint)samples, rest.Length * sizeof(float))) / FrameBytes;
        for (int i = 0; i < frames * 2; i++)
            rest[i] *= 1 - (float)(i / 2) / frames;
        SDL_ClearAudioStream(_stream);
        // They carry their volume already.
        SDL_SetAudioStreamGain(_stream, 1);
        PutAll(rest.AsSpan(0, frames * 2));
        SDL_UnlockAudioStream(_stream);
    }

    void Put(ReadOnlySpan<float> samples)
    {
        fixed (float* data = samples)
            SDL_PutAudioStreamData(_stream, (nint)data, samples.Length * sizeof(float));
    }

    void PutAll(ReadOnlySpan<float> samples)
    {
        Put(samples);
        SDL_FlushAudioStream(_stream);
        _isAllThere = true;
    }
}
