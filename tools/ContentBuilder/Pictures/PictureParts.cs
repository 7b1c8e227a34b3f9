using Roamly.Game.Content.Files;
using Roamly.Illustration;

namespace Roamly.ContentBuilder;

/// <summary>
/// The parts of a picture in which a level can play: all of it, or a smaller one that is searched in a minute or two.
/// </summary>
public static class PictureParts
{
    const int Width = 2560,
        Height = 1920,
        Right = Stage.Width - Width,
        Bottom = Stage.Height - Height;

    static readonly (string Name, PixelRect Area)[] Named =
    [
        ("whole", new(0, 0, Stage.Width, Stage.Height)),
        ("upper_left", At(0, 0)),
        ("upper_right", At(Right, 0)),
        ("lower_left", At(0, Bottom)),
        ("lower_right", At(Right, Bottom)),
        ("middle", At(Right / 2, Bottom / 2)),
    ];

    /// <summary>
    /// "part: middle", or the upper left corner of a smaller part: "part: 1100 800". Without such a line it is the whole.
    /// </summary>
    public static PixelRect Read(Recipe recipe)
    {
        if (!recipe.Has("part"))
            return Named[0].Area;
        var words = recipe.Words("part");
        if (words.Length == 1)
            return Find(recipe, "part", words[0]);
        var corner = recipe.Numbers("part", 2, 0, Stage.Width);
        return corner[0] <= Right && corner[1] <= Bottom
            ? At((int)corner[0], (int)corner[1])
            : throw recipe.Wrong("part", $"The part reaches beyond the picture: its corner lies at {Right} {Bottom} at most.");
    }

    /// <summary>A part by its name, which stands in this line of the recipe.</summary>
    public static PixelRect Find(Recipe recipe, string line, string name) =>
        Named.First(part => part.Name == recipe.OneOf(line, name, Named.Select(part => part.Name), name => name)).Area;

    static PixelRect At(int left, int top) => new(left, top, Width, Height);
}
