namespace Code.UI.Look;

public static partial class Builder
{
    /// <summary>
    /// A button with words, an icon, or both side by side. Enter and Space press the green one, of which each screen has one in
    /// front.
    /// </summary>
    public static Button Button(
        this SceneObject on,
        Art.Button look,
        Place place,
        Words words,
        float letters,
        Art.Icon? icon = null,
        float iconSize = 0
    )
    {
        var (button, face) = on.Pressable<Button>(look, place);
        var content = face.Object.Group("Content", look.Inside(place));
        float margin = MathF.Min(32, place.Width * .09f);
        content.Add<LineLayout>(line => (line.Spacing, line.Padding) = (letters * .3f, new(margin, 0, margin, 0)));
        iconSize = iconSize > 0 ? iconSize : letters * 1.35f;
        var picture = icon == null ? null : content.Image(icon, 0, 0, iconSize);
        var label = words.Text is { Length: > 0 } ? content.Label(words, 0, 0, letters) : null;
        button.Object.Add<ButtonLook>(press =>
        {
            (press.Button, press.Face, press.Content, press.Sink) = (button, face, content.Rect, look.Lip - 5);
            (press.Label, press.Icon) = (label, picture);
            press.Voice = state =>
            {
                var (role, colour) = look.Voice((Art.State)state);
                return (role, colour);
            };
        });
        if (look.Colour == Art.Button.Main.Colour)
            button.Object.Add<ButtonKey>(press => press.Keys = [Key.Enter, Key.Space]);
        return button;
    }

    /// <summary>A round button with an icon or a sign.</summary>
    public static Button Button(this SceneObject on, Art.RoundButton look, float x, float y, float width = 0) =>
        on.Button(look, Around(look, x, y, width));

    /// <summary>A drawing that can be pressed as it is.</summary>
    public static Button Button(this SceneObject on, Art.Drawing look, Place place)
    {
        var (button, face) = on.Pressable<Button>(look, place);
        button.Object.Add<ButtonLook>(press => (press.Button, press.Face) = (button, face));
        return button;
    }

    /// <summary>An invisible button over something that can be pressed as a whole.</summary>
    public static Button Button(this SceneObject on, Place place)
    {
        var area = on.Group("Button", place);
        area.Add<Blocker>();
        return area.Add<Button>();
    }

    public static Toggle Toggle(this SceneObject on, float x, float y, bool isOn = true)
    {
        var look = new Art.Toggle(isOn);
        var (toggle, face) = on.Pressable<Toggle>(look, Around(look, x, y, 0));
        toggle.IsOn = isOn;
        toggle.Changed += value => face.Art = new Drawn(new Art.Toggle(value));
        toggle.Object.Add<ButtonLook>(press => (press.Button, press.Face) = (toggle, face));
        return toggle;
    }

    /// <summary>An object that takes the hits, and below it a face that can move freely.</summary>
    static (T Button, Image Face) Pressable<T>(this SceneObject on, Art.Drawing look, Place place)
        where T : Button, new()
    {
        var area = on.Group(typeof(T).Name, place);
        area.Add<Blocker>();
        var face = area.Image(look, place);
        face.TakesHits = false;
        var button = area.Add<T>();
        button.Clicked += area.Add<SoundOnClick>().PlaySound;
        return (button, face);
    }
}
