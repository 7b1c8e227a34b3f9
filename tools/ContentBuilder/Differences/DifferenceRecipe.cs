using Roamly.Game.Content.Files;
using SkiaSharp;

namespace Roamly.ContentBuilder;

/// <summary>What is authored of a level with differences: a part of a place in a moment, and how hard it is.</summary>
/// <param name="Part">In the measures of the whole picture; it is drawn afresh.</param>
/// <param name="Seed">Chooses among what could differ.</param>
/// <param name="Without">What shall not differ here, by its sentence.</param>
public sealed record DifferenceRecipe(
    string ID,
    PictureRecipe Picture,
    SKRect Part,
    float Difficulty,
    int Seed,
    IReadOnlyList<string> Without
)
{
    public const int Count = 9;

    const float Shape = 9 / 16f;

    public required string File { get; init; }

    public string Key => $"differences/{ID}";

    public string Preview => $"previews/{ID}";

    public DifferenceLevelEntry Entry => new(ID, ID, Preview, Key, Count);

    public static DifferenceRecipe Read(Recipe recipe)
    {
        var part = recipe.Numbers("part", 3, 0, 4096);
        float height = part[2] * Shape;
        if (part[0] + part[2] > 4096 || part[1] + height > 3072)
            throw recipe.Wrong("part", "The part (left, top, width) reaches beyond the picture, which is 4096 x 3072.");
        var level = new DifferenceRecipe(
            recipe.Name,
            PictureRecipe.Read(recipe, "picture"),
            SKRect.Create(part[0], part[1], part[2], height),
            recipe.Number("difficulty", 0, 1),
            recipe.Has("seed") ? (int)recipe.Number("seed", 1, 9999) : 1,
            [.. recipe.Lines("without").Select(line => line.Text)]
        )
        {
            File = recipe.File,
        };
        recipe.Done();
        return level;
    }
}
