using Roamly.Illustration;
using SkiaSharp;

namespace Roamly.Studio;

/// <summary>A place in any moment as a stranger looks at it: whole, and in nine parts as large as a player sees them.</summary>
static class MomentStudio
{
    const int Across = 3;

    /// <summary>The words of a moment stand in any order: 17 summer morning.</summary>
    public static void Draw(string name, string[] words)
    {
        var place = Atlas.Named(name);
        var moment = words.Length == 0 ? place.Best : new Variant();
        foreach (string word in words)
            moment =
                int.TryParse(word, out int seed) ? moment with { Seed = seed }
                : Enum.TryParse(word, true, out Season season) ? moment with { Season = season }
                : Enum.TryParse(word, true, out DayTime time) ? moment with { Time = time }
                : Enum.TryParse(word, true, out Weather weather) ? moment with { Weather = weather }
                : throw new ArgumentException($"{word} is no seed, season, hour or weather.");
        string folder = $"out/{name}/{(words.Length == 0 ? "best" : string.Join('-', words))}";
        Directory.CreateDirectory(folder);
        using var whole = place.Picture(moment).Draw();
        int width = whole.Width / Across,
            height = whole.Height / Across;
        using (var small = Files.Piece(whole, SKRectI.Create(whole.Width, whole.Height), 1638))
            Files.Save(small, $"{folder}/whole.png");
        for (int i = 0; i < Across * Across; i++)
        {
            using var part = Files.Piece(whole, SKRectI.Create(i % Across * width, i / Across * height, width, height));
            Files.Save(part, $"{folder}/part-{i + 1}.png");
        }
    }
}
