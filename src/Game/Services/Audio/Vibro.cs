namespace Code.Services.Audio;

/// <summary>A computer cannot be felt, so it answers the touches that matter most with soft sounds of their own.</summary>
public sealed class Vibro(IPrefs prefs) : IVibro, IVibroEditor, IInitializable
{
    const float Softly = .5f;

    static readonly Dictionary<HapticType, string> Sounds = new()
    {
        [HapticType.Soft] = "sounds/pick",
        [HapticType.Warning] = "sounds/miss",
    };

    AudioSource? _audio;
    bool _state;

    public void Initialize() => _state = prefs.Vibro;

    public void Play(HapticType type)
    {
        if (_state && Sounds.TryGetValue(type, out string? key))
            Effects.Get(key, Play);
    }

    public bool GetState() => _state;

    public void SetState(bool state)
    {
        _state = prefs.Vibro = state;
        AppHost.Analytics.SetUserProperty("vibro", state);
    }

    void Play(AudioClip clip)
    {
        if (!_audio.Exists())
        {
            _audio = new SceneObject("touch sounds").Add<AudioSource>(audio => audio.Volume = Softly);
            App.Current.World.Scenes.Keep(_audio.Object);
        }
        _audio.Clip = clip;
        _audio.Play();
    }
}
