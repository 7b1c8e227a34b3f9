namespace Code.UI.Look;

public static partial class Builder
{
    /// <summary>A button with words, an icon, or both side by side.</summary>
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
        var face = on.Image(look, place);
        var content = face.Object.Layer("Content");
        Place inside = look.Inside(place);
        var (role, colour) = look.Voice(Art.State.Normal);
        iconSize = iconSize > 0 ? iconSize : letters * 1.35f;
        float taken = icon == null ? 0 : iconSize + letters * .3f,
            room = place.Width - 64 - taken,
            width = Math.Min(room, new Art.Text(words.Text, letters, role).Size.Width) + 2,
            left = place.MidX - (width + taken) / 2;
        var (iconImage, label) = (
            icon == null ? null : content.Image(icon, left + iconSize / 2, inside.MidY, iconSize),
            words.Text.Length == 0
                ? null
                : content.Label(words, left + taken + width / 2, inside.MidY - 2, letters, role, colour, room: width)
        );
        return Pressable<Button>(face, content.Rect, look.Lip - 5, label, iconImage, look);
    }

    /// <summary>A round button with an icon or a sign.</summary>
    public static Button Button(this SceneObject on, Art.RoundButton look, float x, float y, float width = 0) =>
        on.Button(look, Around(look, x, y, width));

    public static Button Button(this SceneObject on, Art.RoundButton look, Place place)
    {
        var face = on.Image(look, place);
        return Pressable<Button>(face, face.Object.Layer("Content").Rect, face.Rect.Width * .045f);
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
        var image = on.Image(new Art.Toggle(isOn), x, y);
        var toggle = image.Object.Add<Toggle>();
        toggle.IsOn = isOn;
        toggle.Changed += value => image.Art = new Drawn(new Art.Toggle(value));
        return toggle;
    }

    static T Pressable<T>(
        ArtImage face,
        RectTransform content,
        float sink,
        Label? label = null,
        ArtImage? icon = null,
        Art.Button? voice = null
    )
        where T : Button, new()
    {
        var button = face.Object.Add<T>();
        face.Object.Add<ButtonLook>(look =>
        {
            (look.Button, look.Face, look.Content, look.Sink) = (button, face, content, sink);
            (look.Label, look.Icon) = (label, icon);
            if (voice != null)
                look.Voice = state =>
                {
                    var (role, colour) = voice.Voice((Art.State)state);
                    return (role, colour);
                };
        });
        return button;
    }
}
