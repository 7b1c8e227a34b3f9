using SkiaSharp;

namespace Code.Logic;

/// <summary>
/// The table on which a picture lies. It shows where the camera goes beyond the picture, so that what lies under a bar can be drawn
/// out from there.
/// </summary>
sealed class Table : IDisposable
{
    /// <summary>Behind the picture.</summary>
    const int Order = -1;

    /// <summary>How far its parts reach under the picture and under each other, or seams would show.</summary>
    const float Overlap = .02f;

    readonly Art.Tabletop _look;

    /// <summary>It stands in the light of the picture's darkest place, where no lamp shines.</summary>
    public Table(PictureFile file)
    {
        var lights = file.Places.Select(static place => SKColor.Parse(place.Light)).DefaultIfEmpty(SKColors.White);
        _look = new(lights.MinBy(static light => light.Red + light.Green + light.Blue));
        Image = new("table", () => _look.Print(1).Image);
    }

    public PictureTexture Image { get; }

    /// <summary>Lays it above and below a picture of this size. Beside it the camera never looks.</summary>
    public void Lay(Transform parent, Vector2 picture)
    {
        Sprite below = Cut(_look.Below),
            above = Cut(_look.Above);
        float width = below.Size.X - Overlap,
            edge = picture.Y / 2 - Overlap;
        int count = (int)MathF.Ceiling(picture.X / width);
        for (int i = 0; i < count; i++)
        {
            float x = (i - (count - 1) / 2f) * width;
            Put(below, x, -edge - below.Size.Y / 2);
            Put(above, x, edge + above.Size.Y / 2);
        }

        void Put(Sprite sprite, float x, float y)
        {
            var part = new SceneObject("table", parent).Add<SpriteRenderer>();
            (part.Sprite, part.SortingOrder) = (sprite, Order);
            part.Transform.LocalPosition = new(x, y, 0);
        }
    }

    public void Dispose() => Image.Dispose();

    Sprite Cut(SKRect part) => new(Image, new(part.Left, part.Top, part.Width, part.Height), LevelFile.PixelsPerUnit);
}
