namespace Code.Services.Audio;

/// <inheritdoc cref="IMusic"/>
public sealed class Music(IAddressablesService addressables, IPrefs prefs, Music.Settings settings)
    : IMusic,
        IMusicEditor,
        IInitializable,
        IDisposable
{
    AudioSource _audio = null!;
    IAssetLoadOperation<AudioClip>? _clip;
    CancellationTokenSource? _change;
    float _volume,
        _fade = 1;
    bool _state;

    public void Initialize()
    {
        _audio = settings.Prefab.Create().Get<AudioSource>()!;
        App.Current.World.Scenes.Keep(_audio.Object);
        _volume = _audio.Volume;
        _state = prefs.Music;
    }

    public void Play(ContentReference clip) => Change(clip, isSoft: false).Forget();

    public void SoftPlay(ContentReference clip) => Change(clip, isSoft: true).Forget();

    public bool GetState() => _state;

    public void SetState(bool state)
    {
        _state = prefs.Music = state;
        AppHost.Analytics.SetUserProperty("music", state);
        if (state)
            _audio.Play();
        else
            _audio.Stop();
    }

    /// <summary>What was set, whether or not a piece is just being faded: who lowers the music can put it back to this.</summary>
    public float GetVolume() => _volume;

    public void SetVolume(float volume)
    {
        _volume = volume;
        UpdateVolume();
    }

    public void Dispose()
    {
        _change?.CancelAndDispose();
        _clip?.Dispose();
    }

    /// <summary>A newer change ends this one wherever it is, and goes on from the volume that it has reached.</summary>
    async Task Change(ContentReference reference, bool isSoft)
    {
        _change?.CancelAndDispose();
        _change = new();
        var ct = _change.Token;
        IAssetLoadOperation<AudioClip>? load = null;
        try
        {
            load = addressables.LoadAssetAsync<AudioClip>(reference, ct);
            if (isSoft)
                await Fade(_fade, 0, ct);
            await load.WaitForCompletionAsync(ct);
            ct.ThrowIfCancellationRequested();
            _clip?.Dispose();
            (_clip, load) = (load, null);
            _audio.Clip = _clip.Result;
            if (_state)
                _audio.Play();
            if (isSoft)
                await Fade(_fade, 1, ct);
            SetFade(1);
        }
        catch (Exception error) when (error is not OperationCanceledException)
        {
            // The old piece plays on, and must be heard.
            SetFade(1);
            throw;
        }
        finally
        {
            load?.Dispose();
        }
    }

    async Task Fade(float from, float to, CancellationToken ct)
    {
        for (float left = settings.FadeDuration; left > 0; left -= Time.Delta)
        {
            SetFade(float.Lerp(to, from, left / settings.FadeDuration));
            await Step.NextFrame(ct);
        }
    }

    void SetFade(float fade)
    {
        _fade = fade;
        UpdateVolume();
    }

    void UpdateVolume() => _audio.Volume = _fade * _volume;

    public sealed class Settings
    {
        public Template Prefab = new("music", root => root.Add<AudioSource>(audio => audio.Loops = true));

        /// <summary>Seconds in which the old piece goes, and again those in which the new one comes.</summary>
        public float FadeDuration = .5f;
    }
}
