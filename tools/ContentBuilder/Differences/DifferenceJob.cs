using Roamly.Engine;
using Roamly.Game.Content.Files;
using Roamly.Illustration;
using SkiaSharp;

namespace Roamly.ContentBuilder;

/// <summary>Draws a part of a place, and again with nine things that are otherwise.</summary>
public sealed class DifferenceJob(DifferenceRecipe recipe, Sources places) : Job(recipe.ID)
{
    public const int Width = 2560,
        Height = 1440;

    const int Beyond = 120,
        Substitutes = 12;

    const int PreviewWidth = 800,
        PreviewHeight = 450;

    public DifferenceRecipe Level => recipe;

    public override int Weight => 500;

    public override IReadOnlyList<string> Inputs =>
        [
            recipe.File,
            "src/Illustration/Ink",
            "src/Illustration/Scene",
            "src/Illustration/Items",
            "src/Illustration/Hiding",
            "!src/Illustration/Hiding/Dealing/",
            "src/Game/Content/Files",
            "src/Game/Modes/Difference/Files",
            "tools/ContentBuilder/Differences",
            "tools/ContentBuilder/Pictures",
            .. places.Of(recipe.Picture.Place.GetType().Name),
        ];

    public override IEnumerable<Pack> Make()
    {
        using var scene = new Picture(recipe.Picture.Place, recipe.Picture.Moment);
        var differences = Choose(scene);
        float zoom = Width / recipe.Part.Width;
        var both = scene.DrawBoth(recipe.Part, zoom, Changes.Of(differences));
        using SKBitmap plain = both.Plain,
            changed = both.Changed;
        var cutter = new PatchCutter(plain, changed);
        var patches = differences
            .Select(difference => cutter.Cut(InPart(difference.Changed, zoom)) ?? throw Unseen(difference))
            .ToArray();
        var (atlas, areas) = cutter.Make();
        var above = Above(differences.Count);
        var level = new DifferenceFile(
            $"{recipe.Key}/image",
            new(plain.Width, plain.Height),
            $"{recipe.Key}/patches",
            [
                .. differences.Select(
                    (difference, i) =>
                        new DifferencePlace(
                            difference.What,
                            InPart(difference.Box, zoom),
                            new(patches[i].X, patches[i].Y),
                            areas[i],
                            above.Contains(i),
                            MathF.Round(difference.Difficulty, 2)
                        )
                ),
            ]
        );
        var (left, top, width) = (recipe.Part.Left, recipe.Part.Top, recipe.Part.Width);
        var drawing = new PairDrawing(scene.ToString(), left, top, width, [.. differences.Select(one => one.Note(scene))]);
        yield return new(
            recipe.ID,
            [
                new(recipe.Key, "Difference", DataFile.Write(level)),
                new(PairDrawing.KeyOf(recipe.Key), "Drawing", DataFile.Write(drawing)),
                new(level.Image, "Image", PairImages.Store(plain)),
                new(level.Patches, "Image", atlas),
            ]
        );
        yield return new($"{recipe.ID}_preview", [new(recipe.Preview, "Image", Preview(plain))]);
    }

    public DifferenceFile ReadFile() => DataFile.Read<DifferenceFile>(Read(recipe.Key));

    /// <summary>Every drawing must begin anew: a motif that keeps something from the last one can undo its own change.</summary>
    ContentError Unseen(Difference difference) =>
        new(recipe.File, 1, $"Nothing differs where \"{difference.What}\". Does the motif remember how it was drawn before?");

    /// <summary>
    /// Where somebody has drawn something anew, the seed may choose what is not fair any more. Then another one helps out, until somebody
    /// has looked at the pair again.
    /// </summary>
    IReadOnlyList<Difference> Choose(Picture scene)
    {
        using var drawn = DrawAround(scene);
        var search = Search(scene, drawn);
        var wanted = search.Find(DifferenceRecipe.Count, recipe.Seed);
        if (DifferenceRules.Complaint(wanted, recipe) is not { } complaint)
            return wanted;
        for (int seed = recipe.Seed + 1; seed <= recipe.Seed + Substitutes; seed++)
            if (search.Find(DifferenceRecipe.Count, seed) is var found && DifferenceRules.Complaint(found, recipe) == null)
            {
                Console.WriteLine($"{recipe.ID}: seed {seed} stands in for {recipe.Seed}. {complaint} Look at it with 'pairs'.");
                return found;
            }
        DifferenceRules.Check(wanted, recipe);
        return wanted;
    }

    /// <summary>What each of the first seeds would choose, if that is fair.</summary>
    public IEnumerable<(int Seed, IReadOnlyList<Difference> Found)> Try(int seeds)
    {
        using var scene = new Picture(recipe.Picture.Place, recipe.Picture.Moment);
        using var drawn = DrawAround(scene);
        var search = Search(scene, drawn);
        for (int seed = 1; seed <= seeds; seed++)
        {
            var found = search.Find(DifferenceRecipe.Count, seed);
            if (DifferenceRules.Complaint(found, recipe) == null)
                yield return (seed, found);
        }
    }

    DifferenceSearch Search(Picture scene, SKBitmap drawn) => new(scene, drawn, recipe.Difficulty, recipe.Part, recipe.Without);

    /// <summary>The search looks at the whole picture by its own measures, but never far beyond the part.</summary>
    SKBitmap DrawAround(Picture scene)
    {
        var part = SKRectI.Intersect(
            SKRectI.Inflate(SKRectI.Ceiling(recipe.Part), Beyond, Beyond),
            SKRectI.Create(Stage.Width, Stage.Height)
        );
        var drawn = new SKBitmap(Stage.Width, Stage.Height);
        using var seen = scene.Draw(part, 1);
        using var canvas = new SKCanvas(drawn);
        canvas.DrawBitmap(seen, part.Left, part.Top, default(SKSamplingOptions));
        return drawn;
    }

    PixelRect InPart(SKRect box, float zoom)
    {
        box.Offset(-recipe.Part.Left, -recipe.Part.Top);
        var pixels = SKRectI.Round(new(box.Left * zoom, box.Top * zoom, box.Right * zoom, box.Bottom * zoom));
        return new(pixels.Left, pixels.Top, pixels.Width, pixels.Height);
    }

    /// <summary>Half of the odd things are in the first picture, in no order that anybody could learn.</summary>
    HashSet<int> Above(int count)
    {
        var places = Enumerable.Range(0, count).ToList();
        new Dice(recipe.Seed).Shuffle(places);
        return [.. places.Take((count + recipe.Seed % 2) / 2)];
    }

    static byte[] Preview(SKBitmap drawn)
    {
        using var small = new SKBitmap(new SKImageInfo(PreviewWidth, PreviewHeight, drawn.ColorType, SKAlphaType.Opaque));
        drawn.ScalePixels(small, new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
        return PairImages.Store(small);
    }
}
