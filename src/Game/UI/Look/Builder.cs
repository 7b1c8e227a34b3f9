using SkiaSharp;

namespace Code.UI.Look;

/// <summary>
/// What templates are written with: drawings and words at the places that the design gives them. See <see cref="Sheet"/> for how
/// places are measured. Drawings take hits, words do not.
/// </summary>
public static partial class Builder
{
    /// <summary>An empty rectangle, to move, fade or switch off what hangs on it.</summary>
    public static SceneObject Group(this SceneObject on, string name, Place place)
    {
        var group = new SceneObject(name, on.Transform);
        Sheet.Lay(group.Rect, place);
        return group;
    }

    /// <summary>The same as large as the object itself.</summary>
    public static SceneObject Layer(this SceneObject on, string name)
    {
        var layer = new SceneObject(name, on.Transform);
        layer.Rect.Stretch();
        return layer;
    }

    public static Image Image(this SceneObject on, Art.Drawing drawing, Place place)
    {
        var image = on.Group(drawing.GetType().Name, place).Add<Image>();
        image.Art = new Drawn(drawing);
        return image;
    }

    /// <summary>Around a point, in its natural size or in another width.</summary>
    public static Image Image(this SceneObject on, Art.Drawing drawing, float x, float y, float width = 0) =>
        on.Image(drawing, Around(drawing, x, y, width));

    /// <summary>Drawings that fill a window of any width, where the design puts them.</summary>
    public static Scenery Scenery(this SceneObject on, Func<Art.Vista, IEnumerable<Art.BackdropLayer>> layers) =>
        on.Layer("Scenery").Add<Scenery>(scenery => scenery.Layers = layers);

    /// <summary>One drawing that reaches across the window.</summary>
    public static Scenery Across(this SceneObject on, Art.Drawing drawing, Func<Art.Vista, SKRect> place) =>
        on.Scenery(vista => [new(drawing, place(vista))]);

    /// <summary>
    /// Dusk over all that lies behind, and out of focus it is as well unless it must stay sharp. It takes all hits, and reaches
    /// from edge to edge of the window even if the object keeps to the column.
    /// </summary>
    public static Shade Dusk(this SceneObject on, float strength = .62f, bool sharp = false)
    {
        const float beyond = (Art.Vista.Widest - Art.Vista.Column) / 2;
        var dusk = on.Layer("Dusk");
        dusk.Rect.Stretch(-beyond, 0, -beyond);
        if (!sharp)
            dusk.Add<Frost>();
        return dusk.Add<Shade>(shade =>
        {
            shade.Light = Colour.Lerp(Colour.White, Art.Palette.Dusk, Math.Min(1, strength * 1.25f));
            shade.Colour = ((Colour)Art.Palette.Dim).Fade(strength * .42f);
        });
    }

    /// <summary>One line around a point. Room is the greatest width: a long translation shrinks into it.</summary>
    public static Label Label(
        this SceneObject on,
        Words words,
        float x,
        float y,
        float letters,
        Art.Role role = Art.Role.ExtraBold,
        Colour? colour = null,
        TextAlign align = TextAlign.Centre,
        float room = 900
    )
    {
        float left = align switch
        {
            TextAlign.Left => x,
            TextAlign.Right => x - room,
            _ => x - room / 2,
        };
        return on.Label(words, (left, y - letters, room, letters * 2), letters, role, colour, align);
    }

    /// <summary>Words in a rectangle, on one line or, as a paragraph, on several.</summary>
    public static Label Label(
        this SceneObject on,
        Words words,
        Place place,
        float letters,
        Art.Role role = Art.Role.ExtraBold,
        Colour? colour = null,
        TextAlign align = TextAlign.Centre,
        bool paragraph = false
    )
    {
        var label = on.Group(words.Text, place).Add<Label>();
        label.Text = words.Text;
        label.Font = new RoleFont(role);
        label.Letters = letters;
        label.Colour = colour ?? RoleFont.ColourOf(role);
        label.Align = align;
        label.BreaksLines = paragraph;
        label.TakesHits = false;
        if (words.IsId)
            label.Object.Add<Services.Localization.LocalizationPicker>(picker =>
                (picker.Text, picker.LocalizationId) = (label, words.Text)
            );
        return label;
    }

    static Place Around(Art.Drawing drawing, float x, float y, float width)
    {
        var size = drawing.Size;
        float scale = width > 0 ? width / size.Width : 1;
        return Place.Around(x, y, size.Width * scale, size.Height * scale);
    }
}
