namespace Roamly.Illustration;

/// <summary>People whom one remembers from the oasis. Most stand where chance had put somebody else.</summary>
public sealed partial class DesertBazaar
{
    static void Originals(Stage stage)
    {
        // Nobody passes them without a look.
        stage.Happenings.AddRange([new(2232, 900), new(1800, 1660), new(3135, 1900), new(900, 2140)]);
        Appear(stage, new(2208, 961), DesertOriginals.CarpetDealer, right: 24, reach: 170);
        Shade(stage, 2348, 969);
        Appear(stage, new(3071, 2001), DesertOriginals.WaterSeller, right: 64, reach: 130);
        Shade(stage, 3051, 2009, .8f);
        if (Appear(stage, new(1723, 1690), DesertOriginals.Storyteller, down: 14) is { } storyteller)
        {
            void Paint(Pen pen, SKColor colour) => pen.Moved(1723, 1704, () => pen.Flat(DesertOriginals.CamelShadow(), colour));
            storyteller.Shadow = pen => Paint(pen, SKColors.Black);
            // Darker than others, so that one can tell what it is.
            stage.Ground(pen => Paint(pen, pen.Theme.ShadowColour.Fade(.34f)));
        }
        Shade(stage, 1659, 1712, 1);
        Stand(stage, 1934, 1738, DesertOriginals.FeedsShadow);
        Stand(stage, 868, 2205, pen => DesertOriginals.BeardForRope(pen, new(69, -136)));
        Shade(stage, 930, 2243, 1.1f);
        var tall = Stand(stage, 40, 1380, DesertOriginals.ShadeToLet);
        tall.Shadow = pen => Shading.Round(pen, tall.X, tall.Y, .3f, 5.4f);
        Stand(stage, 96, 1403, DesertOriginals.Tenant(261, .9f, Mood.Happy));
        Stand(stage, 156, 1417, DesertOriginals.Tenant(264, 1, Mood.Sleepy, sleeps: true));
        Stand(stage, 214, 1429, DesertOriginals.Tenant(267, .66f, Mood.Laughing));
        Stand(stage, 262, 1440, pen => pen.OfferAmong(default, .6f)).Shadow = null;
    }

    /// <summary>Takes the place of whoever has these feet, and perhaps a step aside. In another moment of the place nobody is there.</summary>
    static Solid? Appear(Stage stage, SKPoint feet, Action<Pen> character, float right = 0, float down = 0, float reach = 95)
    {
        Characters.Replace(stage, feet.X, feet.Y, character);
        var solid = stage.Solids.Find(solid => solid is { IsPerson: true, Foot: { } foot } && SKPoint.Distance(foot, feet) < 4);
        solid?.Widen(reach - 95, 40, reach - 95, 0);
        solid?.Shift(right, down);
        return solid;
    }

    static Solid Stand(Stage stage, float across, float down, Action<Pen> character)
    {
        var at = Chart.Ground(across, down);
        Solid? person = null;
        stage.Dice.Aside(() => person = stage.Stand(at.X, at.Y, 0, .2f, 2.9f, halfWidth: 95, shadow: .24f, character));
        person!.IsPerson = true;
        return person;
    }

    /// <summary>The shadow of somebody who belongs to the drawing of another.</summary>
    static void Shade(Stage stage, float across, float down, float height = 1.5f)
    {
        var at = Chart.Ground(across, down);
        stage.CastRound(at.X, at.Y, .24f, height);
    }
}
