namespace Roamly.ContentBuilder;

/// <summary>Measures how bright a picture is, so that its grey print is neither dull nor bleached.</summary>
static class Brightness
{
    /// <summary>The share of the picture that stays below.</summary>
    const float Below = .95f;

    /// <summary>Every so many pixels are looked at, across and down.</summary>
    const int Step = 4;

    public static float Of(PictureJob picture)
    {
        using var open = picture.Open();
        var image = open.Image;
        var counts = new int[256];
        int all = 0;
        for (int y = 0; y < image.Height; y += Step)
        for (int x = 0; x < image.Width; x += Step, all++)
        {
            var pixel = image.GetPixel(x, y);
            // As the game weighs colours when it makes them grey.
            counts[(int)(.299f * pixel.Red + .587f * pixel.Green + .114f * pixel.Blue)]++;
        }
        int bright = 0;
        for (int darker = 0; darker < Below * all; bright++)
            darker += counts[bright];
        return MathF.Round(bright / 255f, 3);
    }
}
