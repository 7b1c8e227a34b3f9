namespace Roamly.Gallery.Showing;

/// <summary>Pictures made of pixels, and what materials do to them.</summary>
static class Sprites
{
    public static void Build(SceneObject page)
    {
        (string Name, Action<Image> Set)[] looks =
        [
            ("Covering", image => image.Fit = ImageFit.Covering),
            ("Inside", image => image.Fit = ImageFit.Inside),
            ("Tinted", image => image.Colour = Art.Palette.Sun),
            ("Grey and back", image => Animate(image, Effect.Grayscale, 0, 1, Loop.YoYo)),
            ("Shine", image => Animate(image, Effect.Shine, -.5f, 1.5f, Loop.Restart)),
            ("Filling", image => Tween.Value(0, 1, 2, share => image.FillAmount = share).Repeat(Loop.YoYo).Of(image)),
        ];
        for (int i = 0; i < looks.Length; i++)
        {
            Place place = (60 + i % 2 * 490, 300 + i / 2 * 450, 470, 420);
            var photo = page.Photo(new Art.PhotoFrame { Mat = Art.Palette.Tabs[i % 5] }, place, Snapshots.Evening);
            looks[i].Set(photo.Picture);
            photo.Object.Label(looks[i].Name, place.MidX, place.Bottom - 60, 44, Art.Role.OutlineMedium, room: 420);
        }
    }

    static void Animate(Image image, int effect, float from, float to, Loop loop)
    {
        var own = image.Material = new Material();
        Tween.Value(from, to, 2, value => own[effect] = value).With(Ease.Linear).Repeat(loop).Of(image);
    }
}
