using Roamly.Illustration;
using Roamly.Illustration.Interface;
using SkiaSharp;

namespace Roamly.ContentBuilder;

/// <summary>On what the cards of the classic home screen stand: a strip of the place, cut out like a paper stage.</summary>
sealed class GroundJob(PictureRecipe recipe, PictureJob picture) : Job($"{recipe.Name}_ground")
{
    const int Width = 4096,
        Height = 400;

    /// <summary>Where the strip begins: below the sky of all places, above what lies before their middle.</summary>
    const int From = 1330;

    /// <summary>The crowd stays behind the button, and the whole journey in four megabytes.</summary>
    const int Haze = 76,
        Quality = 72;

    /// <summary>The rim is drawn in the measures of the widest window.</summary>
    const float Scale = Width / Vista.Widest,
        Rim = 16;

    public static string KeyOf(PictureRecipe recipe) => $"{PictureJob.KeyOf(recipe)}/ground";

    public override IReadOnlyList<string> Inputs =>
        [
            "src/Illustration/Interface/Scenery/StageRim.cs",
            "src/Illustration/Interface/Palette.cs",
            "src/Illustration/Ink",
            "tools/ContentBuilder/Grounds",
        ];

    /// <summary>Little, but it needs the same picture as the levels there.</summary>
    public override int Weight => 50;

    public override IReadOnlyList<Job> After => [picture];

    public override IEnumerable<Pack> Make()
    {
        using var ground = new SKBitmap(new SKImageInfo(Width, Height, SKColorType.Bgra8888, SKAlphaType.Premul));
        using var open = picture.Open();
        using var pixelsOfPlace = open.Image.PeekPixels();
        // An image of the bitmap itself would copy all of it.
        using var image = SKImage.FromPixels(pixelsOfPlace);
        using var canvas = new SKCanvas(ground);
        canvas.Clear();
        canvas.Scale(Scale);
        Draw(canvas, image, new(0, Rim, Width / Scale, Height / Scale));
        canvas.Flush();
        using var pixels = ground.PeekPixels();
        using var file = pixels.Encode(new SKWebpEncoderOptions(SKWebpEncoderCompression.Lossy, Quality));
        return [new(Name, [new(KeyOf(recipe), "Image", file!.ToArray())])];
    }

    static void Draw(SKCanvas canvas, SKImage image, SKRect box)
    {
        using var cut = StageRim.Cut(box);
        using var haze = new SKPaint { Color = Palette.Cream.WithAlpha(Haze) };
        canvas.Save();
        canvas.ClipPath(cut, antialias: true);
        canvas.DrawImage(image, SKRect.Create(0, From, Width, Height), box, new SKSamplingOptions(SKFilterMode.Linear), null);
        canvas.DrawRect(box, haze);
        canvas.Restore();
        new StageRim().Draw(canvas, box);
    }
}
