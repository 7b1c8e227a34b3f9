using Code.Logic;
using Mirvane.Foundation;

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

    readonly Dictionary<string, ContentHandle<AudioClip>> _clips = [];
    AudioSource? _audio;
    bool _state;

    public void Initialize() => _state = prefs.Vibro;

    public void Play(HapticType type)
    {
        if (!_state || !Sounds.TryGetValue(type, out string? key))
            return;
        // The first touch comes long after this object, and the content is there only by then.
        if (!_clips.TryGetValue(key, out var clip) || clip.Error != null)
            clip = _clips[key] = App.Current.Content.Load<AudioClip>(key);
        clip.Completed += _ => Play(clip.Result);
    }

    public bool GetState() => _state;

    public void SetState(bool state)
    {
        _state = prefs.Vibro = state;
        AppHost.Analytics.SetUserProperty("vibro", state);
    }

    void Play(AudioClip? clip)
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
