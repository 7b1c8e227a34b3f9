namespace Code.Services.Audio;

/// <inheritdoc cref="ISound"/>
public sealed class Sound(IPrefs prefs, Sound.Settings settings) : ISound, ISoundEditor, IInitializable, IDisposable
{
    AudioSource _audio = null!;
    bool _state;

    public void Initialize()
    {
        _audio = settings.Prefab.Create().Get<AudioSource>()!;
        App.Current.World.Scenes.Keep(_audio.Object);
        _state = prefs.Sound;
    }

    public void Play(AudioClip clip)
    {
        if (!_state)
            return;
        _audio.Clip = clip;
        _audio.Play();
    }

    public bool GetState() => _state;

    public void SetState(bool state)
    {
        _state = prefs.Sound = state;
        AppHost.Analytics.SetUserProperty("sound", state);
    }

    public float GetVolume() => _audio.Volume;

    public void SetVolume(float volume) => _audio.Volume = volume;

    public void Dispose() => _audio.Object.Destroy();

    public sealed class Settings
    {
        public Template Prefab = new("sound", root => root.Add<AudioSource>());
    }
}
