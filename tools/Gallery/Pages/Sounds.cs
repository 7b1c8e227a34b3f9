namespace Roamly.Gallery.Showing;

/// <summary>Every sound that ships with the game, and its music.</summary>
static class Sounds
{
    const int Columns = 4;

    public static void Build(SceneObject page)
    {
        var content = App.Current.Content;
        content.Start().Wait();
        string[] keys = [.. content.Sources.SelectMany(source => source.Keys).Order()];
        var effects = page.Add<AudioSource>();
        var music = page.Add<AudioSource>(source => source.Loops = true);
        float y = 330;
        Fill(page, [.. keys.Where(key => key.StartsWith("sounds/"))], Art.Palette.Sea, effects, ref y);
        y += 40;
        Fill(page, [.. keys.Where(key => key.StartsWith("music/"))], Art.Palette.Plum, music, ref y);
        page.Button(new Art.Button { Colour = Art.Palette.Coral }, (400, y + 20, 280, 110), "Quiet", 46).Clicked += music.Stop;
    }

    static void Fill(SceneObject page, string[] keys, SkiaSharp.SKColor colour, AudioSource source, ref float y)
    {
        for (int i = 0; i < keys.Length; i++)
        {
            string key = keys[i],
                name = key[(key.IndexOf('/') + 1)..].Replace('_', ' ');
            var place = new Place(40 + i % Columns * 254, y + i / Columns * 122, 238, 106);
            page.Button(new Art.Button { Colour = colour }, place, name, 34).Clicked += () => Play(source, key);
        }
        y += (keys.Length + Columns - 1) / Columns * 122;
    }

    static void Play(AudioSource source, string key) =>
        App.Current.Content.Load<AudioClip>(key).Completed += load =>
        {
            source.Clip = ((ContentHandle<AudioClip>)load).Result;
            source.Play();
        };
}
