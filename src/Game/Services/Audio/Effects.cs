namespace Code.Services.Audio;

/// <summary>The short sounds of the game. They stay loaded, so that each is heard at once.</summary>
public static class Effects
{
    const string Folder = "sounds/";

    static readonly PerApp<Dictionary<string, ContentHandle<AudioClip>>> Loaded = new(() => []);

    /// <summary>Plays a sound by its key. One that is not loaded yet comes as soon as it is.</summary>
    public static void Play(this ISound sound, ContentReference clip) => Get(clip.Key, sound.Play);

    /// <summary>Loads all of them in the background, one by one: all at once they would hold up the start of the game.</summary>
    public static async Task Prepare()
    {
        var keys = App.Current.Content.Sources.SelectMany(source => source.Keys);
        foreach (string key in keys.Where(key => key.StartsWith(Folder, StringComparison.Ordinal)).ToArray())
        {
            var clip = Get(key, _ => { });
            await Step.Until(() => clip.IsDone);
        }
    }

    internal static ContentHandle Get(string key, Action<AudioClip> use)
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
        return clip;
    }
}
