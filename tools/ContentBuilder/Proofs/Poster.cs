using Roamly.Game.Content.Files;
using Roamly.Illustration.Interface;
using SkiaSharp;

namespace Roamly.ContentBuilder;

/// <summary>All levels of the journey on one sheet: their pictures with everything that is hidden in them.</summary>
static class Poster
{
    const int Columns = 3,
        Photo = 1280,
        Gap = 110,
        Margin = 150,
        Head = 620,
        Caption = 200;

    static readonly SKColor[] Mats =
    [
        Palette.Coral,
        Palette.Sea,
        Palette.Sun,
        Palette.Plum,
        Palette.Sky,
        Palette.Leaf,
        Palette.Apricot,
    ];

    public static SKBitmap Draw(BuiltContent content)
    {
        var levels = content.Data<ContentFile>(ContentFile.Key).Levels;
        var texts = content.Data<TextFile>("texts/en").Texts;
        int rows = (levels.Count + Columns - 1) / Columns,
            height = Photo * 3 / 4,
            width = 2 * Margin + Columns * Photo + (Columns - 1) * Gap;
        var poster = new SKBitmap(width, Head + rows * (height + Caption + Gap) + Margin - Gap);
        using var canvas = new SKCanvas(poster);
        canvas.Clear(Palette.Paper);
        for (int x = 0; x < width; x += 1160)
            new Bunting().Draw(canvas, SKRect.Create(x, 30, 1160, 64));
        new Logo().Draw(canvas, SKRect.Create(width / 2f - 420, 170, 840, 360));
        for (int i = 0; i < levels.Count; i++)
        {
            float left = Margin + i % Columns * (Photo + Gap),
                top = Head + i / Columns * (height + Caption + Gap);
            Place(canvas, SKRect.Create(left, top, Photo, height), content, levels[i], texts, Mats[i % Mats.Length]);
        }
        return poster;
    }

    static void Place(
        SKCanvas canvas,
        SKRect box,
        BuiltContent content,
        LevelEntry level,
        IReadOnlyDictionary<string, string> texts,
        SKColor mat
    )
    {
        var card = new SKRect(box.Left - 32, box.Top - 32, box.Right + 32, box.Bottom + Caption);
        Panel.Card.Draw(canvas, card);
        var frame = new PhotoFrame { Mat = mat };
        using (var proof = new LevelProof(content, level.ID))
        using (var image = SKImage.FromBitmap(proof.Picture))
            canvas.DrawImage(image, frame.Inside(box), new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
        frame.Draw(canvas, box);
        var name = new Text(texts[level.DisplayedName], 78, Role.ExtraBold);
        name.Draw(canvas, SKRect.Create(box.Left + 24, box.Bottom + 40, name.Size.Width, 110));
        var country = new Text(texts[$"county_{level.DisplayedName[..2]}"], 50, Role.SemiBold) { Colour = Palette.InkSoft };
        float right = box.Right - 24;
        country.Draw(canvas, SKRect.Create(right - country.Size.Width, box.Bottom + 40, country.Size.Width, 110));
        var flag = new Flag(level.ID[..2]);
        float flagWidth = flag.Size.Width * 1.2f;
        flag.Draw(
            canvas,
            SKRect.Create(right - country.Size.Width - flagWidth - 28, box.Bottom + 59, flagWidth, flag.Size.Height * 1.2f)
        );
    }
}
