using System.Globalization;
using Roamly.Game.Content.Files;
using Roamly.Illustration;

namespace Roamly.ContentBuilder;

/// <summary>A place that lends its halves to matches: "harbour: summer 256 384".</summary>
public sealed record HalfRecipe(PictureRecipe Picture, string Light, PixelPoint Corner)
{
    public const string File = "content/versus/halves.txt";

    /// <summary>As the game calls them.</summary>
    public static readonly string[] Lights = ["summer", "winter", "autumn", "wild"];

    public static IReadOnlyList<HalfRecipe> ReadAll(Recipe list, IReadOnlyList<PictureRecipe> pictures)
    {
        HalfRecipe[] halves = [.. list.Names.ToArray().Select(name => Read(list, name, pictures))];
        return Lights.FirstOrDefault(light => halves.All(half => half.Light != light)) is { } missing
            ? throw new ContentError(File, 1, $"No place lies in the light '{missing}'. The game needs one at least.")
            : halves;
    }

    static HalfRecipe Read(Recipe list, string name, IReadOnlyList<PictureRecipe> pictures)
    {
        var words = list.Words(name);
        int Number(int at, int most) =>
            int.TryParse(words.ElementAtOrDefault(at), CultureInfo.InvariantCulture, out int number)
            && number >= 0
            && number <= most
                ? number
                : throw list.Wrong(
                    name,
                    $"A place has a light and the corner of its sheet, here up to {most}: 'summer 256 384'."
                );
        return new(
            list.OneOf(name, name, pictures, picture => picture.Name),
            list.OneOf(name, words.ElementAtOrDefault(0) ?? "", Lights, light => light),
            new(Number(1, Stage.Width - HalfFile.Width), Number(2, Stage.Height - HalfFile.Height))
        );
    }
}
