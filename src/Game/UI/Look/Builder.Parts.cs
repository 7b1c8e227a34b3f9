using SkiaSharp;

namespace Code.UI.Look;

public static partial class Builder
{
    /// <summary>A small mark with a number or "!".</summary>
    public static Label Badge(this SceneObject on, Place place, Words words, Art.Badge? look = null) =>
        on.Image(look ?? Art.Badge.Count, place)
            .Object.Label(words, place.MidX, place.MidY - 1, place.Height * .62f, colour: Art.Palette.Cream, room: place.Width);

    /// <summary>An amount on a dark pill, which is as wide as the amount needs.</summary>
    public static Label Amount(this SceneObject on, float x, float y, Words words, float height = 46)
    {
        float letters = height * .72f,
            width = Math.Max(height * 1.5f, new Art.Text(words.Text, letters, Art.Role.ExtraBold).Size.Width + height * .8f);
        return on.Image(new Art.AmountPill(), Place.Around(x, y, width, height))
            .Object.Label(words, x, y - 1, letters, colour: Art.Palette.Cream, room: width);
    }

    /// <summary>A pill with an icon at its left end: coins, lives, wins. With a plus it leads to the shop.</summary>
    public static Label Stock(this SceneObject on, Art.Icon icon, Place place, Words words, float letters = 0, bool plus = false)
    {
        var look = new Art.Stock(icon) { Plus = plus };
        return on.Image(look, place).Object.Label(words, look.Inside(place), letters > 0 ? letters : place.Height * .52f);
    }

    /// <summary>A progress bar; words on it are optional.</summary>
    public static ProgressBar Bar(
        this SceneObject on,
        Place place,
        float value,
        Words words = default,
        float letters = 0,
        SKColor? colour = null
    )
    {
        var track = on.Image(new Art.ProgressTrack(), place);
        var bar = track.Object.Add<ProgressBar>(bar =>
        {
            bar.Fill = track.Object.Image(new Art.ProgressFill { Colour = colour ?? Art.Palette.Leaf }, place);
            bar.Value = value;
        });
        if (words.Text is { Length: > 0 })
            bar.Label = track.Object.Label(
                words,
                place.MidX,
                place.MidY - 1,
                letters > 0 ? letters : place.Height * .66f,
                Art.Role.OutlineMedium,
                room: place.Width - 40
            );
        return bar;
    }

    /// <summary>A title on a ribbon.</summary>
    public static Label Ribbon(this SceneObject on, Place place, Words words, Art.Ribbon? look = null, float letters = 60)
    {
        look ??= new();
        return on.Image(look, place).Object.Label(words, look.Inside(place), letters, Art.Role.OutlineWithShift);
    }

    /// <summary>
    /// A window: paper under an awning, its title on a ribbon, and a button that closes it unless it must be answered. Hang what is in
    /// it on <see cref="WindowFrame.Object"/>, so that it moves with the window.
    /// </summary>
    public static WindowFrame Window(
        this SceneObject on,
        Place place,
        Words title,
        SKColor stripes,
        SKColor ribbon,
        bool close = true
    )
    {
        var sheet = on.Image(new Art.Window { Stripes = stripes }, place).Object;
        float words = new Art.Text(title.Text, 60, Art.Role.OutlineWithShift).Size.Width;
        return new(
            sheet,
            sheet.Ribbon(Art.Window.RibbonAt(place, words), title, new() { Colour = ribbon }),
            close ? sheet.Button(Art.RoundButton.Close, Art.Window.CloseAt(place)) : null
        );
    }

    /// <summary>A player's face in its frame.</summary>
    public static (Image Face, Image Frame) Avatar(
        this SceneObject on,
        Place place,
        Art.ProfileFace face,
        Art.ProfileFrame frame
    ) => (on.Image(face, frame.Inside(place)), on.Image(frame, place));
}

/// <summary>The parts of a window that its owner needs.</summary>
public sealed record WindowFrame(SceneObject Object, Label Title, Button? Close);
