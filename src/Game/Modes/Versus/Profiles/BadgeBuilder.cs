namespace Code.Core.PvP;

/// <summary>What shows who plays against whom.</summary>
static class BadgeBuilder
{
    /// <summary>The plate below a face: a flag, and a name beside it. It is as wide as the name needs, up to a point.</summary>
    public static (Image Flag, Label Name) Plate(this SceneObject on, float x, float y, Words name, float letters = 50)
    {
        float cloth = letters * .96f,
            least = letters * 4.4f;
        var look = Art.Panel.Row with { Corner = 34, Line = 5.5f, Drop = 9 };
        var plate = on.Image(look, Place.Around(x, y, least, letters * 1.68f)).Object;
        plate.Add<LineLayout>(line => (line.Spacing, line.Padding) = (letters * .3f, new(letters * .8f, 4, letters * .8f, 0)));
        plate.Add<LayoutElement>(size => size.LeastWidth = least);
        plate.Add<ContentFitter>(fitter => (fitter.Width, fitter.MostWidth) = (true, 2 * least));
        var flag = plate.Group("Flag", Place.Around(x, y, cloth * 1.5f, cloth)).Add<Image>();
        (flag.Fit, flag.TakesHits) = (ImageFit.Inside, false);
        return (flag, plate.Label(name, x, y, letters));
    }

    /// <summary>The plate of whoever sits before the screen.</summary>
    public static void PlayerPlate(this SceneObject on, float x, float y, float letters = 50)
    {
        var (flag, name) = on.Plate(x, y, Words.Plain(""), letters);
        flag.Object.Add<PvPPlayerFlag>(view => view.Flag = flag);
        name.Object.Add<PlayerProfileName>(view => view.Label = name);
    }

    /// <summary>The plate of somebody who is not known yet.</summary>
    public static SceneObject StrangersPlate(this SceneObject on, float x, float y, float letters = 50)
    {
        var (flag, name) = on.Plate(x, y, Words.Plain("? ? ?"), letters);
        flag.Object.IsActive = false;
        return name.Transform.Parent!.Object;
    }

    /// <summary>The round sign between two rivals.</summary>
    public static SceneObject Sign(this SceneObject on, float x, float y, float width)
    {
        var sign = on.Image(new Art.DuelSign(), x, y, width).Object;
        var role = width > 150 ? Art.Role.OutlineBig : Art.Role.OutlineMedium;
        sign.Label("ui_versus_sign", x, y - width * .025f, width * .5f, role, room: width);
        return sign;
    }

    /// <summary>Somebody who is not known yet.</summary>
    public static void Stranger(this SceneObject on, Place place)
    {
        var frame = new Art.ProfileFrame(Art.Rim.Scallops) { Colour = Art.Palette.Coral };
        on.Image(new Art.UnknownFace(), frame.Inside(place));
        on.Image(frame, place);
        on.Label(Words.Plain("?"), place.MidX, place.MidY - place.Height * .03f, place.Height * .42f, Art.Role.OutlineBig);
    }
}
