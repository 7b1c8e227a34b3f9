namespace Roamly.Engine.Tests;

public sealed class RectMaskTests
{
    /// <summary>Black before white: below the upper edge of the mask it gets darker and darker.</summary>
    [Fact]
    public void What_it_shows_can_fade_out_below_its_upper_edge()
    {
        using var host = new HeadlessHost(1080, 1920);
        new SceneObject("camera").Add<Camera>(camera => camera.Background = Colour.White);
        var root = new SceneObject("screen", rectangle: true);
        root.Add<Canvas>();
        var view = new SceneObject("view", root.Transform);
        view.Rect.Size = new(600, 1000);
        view.Add<RectMask>(mask => mask.SoftTop = 200);
        var shade = new SceneObject("black", view.Transform).Add<Shade>();
        shade.Rect.Size = new(2000, 2000);
        (shade.Light, shade.Colour) = (Colour.White, new(0, 0, 0));
        using var picture = host.Picture();

        // The mask begins 460 units below the upper edge of the screen.
        Assert.Equal([4, 3, 2, 1, 0, 0, 4], ((int[])[450, 510, 560, 610, 670, 1450, 1470]).Select(Quarters));
        Assert.Equal((255, 255), (picture.GetPixel(230, 900).Red, picture.GetPixel(850, 900).Red));

        int Quarters(int y) => (int)MathF.Round(picture.GetPixel(540, y).Red / 64f);
    }
}
