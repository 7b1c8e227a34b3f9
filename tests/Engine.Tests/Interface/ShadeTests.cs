using SkiaSharp;

namespace Roamly.Engine.Tests;

public sealed class ShadeTests
{
    /// <summary>The sizes put the edges of the hole between two pixels.</summary>
    [Theory]
    [InlineData(541, 961)]
    [InlineData(1017, 1000)]
    public void It_darkens_evenly_up_to_the_round_edge_of_its_hole(int width, int height)
    {
        using var host = new HeadlessHost(width, height);
        new SceneObject("camera").Add<Camera>(camera => camera.Background = new(1, .5f, 1));
        var root = new SceneObject("screen", rectangle: true);
        root.Add<Canvas>();
        var shade = new SceneObject("dusk", root.Transform).Add<Shade>();
        shade.Rect.Stretch();
        shade.Light = new(.5f, .5f, 1);
        shade.Colour = Colour.Clear;
        (shade.Hole, shade.Corner) = (new(-213, -101, 403, 403), 201.5f);
        using var picture = host.Picture();
        SKColor bright = new(255, 128, 255),
            dark = new(128, 64, 255);
        float unit = host.App.Screen.PixelsPerUnit;
        for (int y = 0; y < picture.Height; y++)
        for (int x = 0; x < picture.Width; x++)
        {
            var point = host.App.Screen.FromPixel(new(x + .5f, y + .5f)) - host.App.Screen.Size / 2 - shade.Hole.Centre;
            float beyond = (point.Length() - shade.Corner) * unit;
            if (MathF.Abs(beyond) > 1.5f)
                Assert.True(Near(picture.GetPixel(x, y), beyond > 0 ? dark : bright), $"{picture.GetPixel(x, y)} at {x} {y}");
        }
    }

    static bool Near(SKColor a, SKColor b) =>
        Math.Abs(a.Red - b.Red) + Math.Abs(a.Green - b.Green) + Math.Abs(a.Blue - b.Blue) < 4;
}
