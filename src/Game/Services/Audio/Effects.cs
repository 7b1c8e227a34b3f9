using Code.Services.Addressables;

namespace Code.Services.Audio;

/// <summary>The short sounds of the game. They stay loaded, so that each is heard at once.</summary>
public static class Effects
{
    const string Folder = "sounds/";

    static readonly PerApp<Dictionary<string, ContentHandle<AudioClip>>> Loaded = new(() => []);

    /// <summary>Plays a sound by its key. One that is not loaded yet comes as soon as it is.</summary>
    public static void Play(this ISound sound, ContentReference clip) => Get(clip.Key, sound.Play);

    /// <summary>Loads all of them in the background.</summary>
    public static void Prepare()
    {
        foreach (string key in App.Current.Content.Sources.SelectMany(source => source.Keys))
            if (key.StartsWith(Folder, StringComparison.Ordinal))
                Get(key, _ => { });
    }

    internal static void Get(string key, Action<AudioClip> use)
    {
        if (!Loaded.Value.TryGetValue(key, out var clip) || clip.Error != null)
            clip = Loaded.Value[key] = App.Current.Content.Load<AudioClip>(key);
        clip.Completed += _ =>
        {
            if (clip.Succeeded)
                use(clip.Result!);
            else
                Log.Warning($"A sound is missing: {clip.Error!.Message}");
        };
    }
}
