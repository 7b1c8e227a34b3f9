namespace Code.UI.Look;

public static partial class Builder
{
    /// <summary>A field in which the player writes a line, with a pencil at its end.</summary>
    /// <param name="hint">Shows as long as nothing is written.</param>
    public static TextInput Field(this SceneObject on, Place place, string text, float letters = 0, Words hint = default)
    {
        Art.Inset look = new()
        {
            Face = Art.Palette.PaperLight,
            Line = 4,
            Corner = 30,
        };
        var field = on.Image(look, place).Object;
        letters = letters > 0 ? letters : place.Height * .52f;
        field.Image(Art.Icons.Pencil, place.Right - 58, place.MidY, 62).TakesHits = false;
        return field.Add<TextInput>(input =>
        {
            input.Label = Line(Words.Plain(text));
            input.Hint = hint.Text is { Length: > 0 } ? Line(hint, Art.Palette.InkSoft) : null;
        });

        Label Line(Words words, Colour? colour = null) =>
            field.Label(
                words,
                place.Left + 34,
                place.MidY,
                letters,
                colour: colour,
                align: TextAlign.Left,
                room: place.Width - 140
            );
    }

    /// <summary>A knob on a track.</summary>
    public static Slider Slider(this SceneObject on, Place place, float least = 0, float most = 1)
    {
        var area = on.Group("Slider", place);
        area.Add<Blocker>();
        area.Image(new Art.ProgressTrack(), place.Inset(0, place.Height * .28f)).TakesHits = false;
        var knob = area.Image(new Art.Badge { Colour = Art.Palette.Sun }, place.MidX, place.MidY, place.Height).Rect;
        return area.Add<Slider>(slider => (slider.Knob, slider.Least, slider.Most) = (knob, least, most));
    }

    /// <summary>A round field with a knob that steers.</summary>
    public static Joystick Joystick(this SceneObject on, float x, float y, float width)
    {
        var area = on.Image(new Art.Marker(Art.Mark.Open), x, y, width).Object;
        var knob = area.Image(new Art.Badge { Colour = Art.Palette.Sky }, x, y, width * .42f).Rect;
        return area.Add<Joystick>(stick => stick.Knob = knob);
    }
}
