namespace Roamly.Illustration;

/// <summary>Those whom one remembers, and what they are in the middle of.</summary>
public sealed partial class Fiesta
{
    static void Originals(Stage stage)
    {
        Tableau At(float across, float down)
        {
            const float chest = 60;
            stage.Happenings.Add(new(across, down - chest));
            return new(stage, across, down, new Dice((int)(across * 3 + down)));
        }

        // Where everybody only walked past.
        Remnants.Leave(stage, new(90, 2396, 480, 2700));
        FiestaOriginals.General(At(290, 2508));
        FiestaOriginals.Portrait(At(236, 2650));
        Remnants.Leave(stage, new(480, 2410, 860, 2570));
        FiestaOriginals.Tuba(At(580, 2524));
        Remnants.Leave(stage, new(330, 2880, 620, 2990));
        FiestaOriginals.Baker(At(470, 2960));
        Remnants.Leave(stage, new(1060, 2000, 1200, 2120));
        FiestaOriginals.HatSeller(At(1112, 2094));
        Remnants.Leave(stage, new(1200, 2000, 1430, 2100));
        FiestaOriginals.RibbonBeard(At(1316, 2064));

        Tidy(stage);

        // Not every plant of a field is one.
        Remnants.Drop(stage, (380, 154), (3570, 2806), (3637, 2850), (3704, 2894), (3340, 2868), (3259, 2921), (3326, 2966));
        FieldTales.HidingPlace(At(380, 154));
        FieldTales.Runaways(At(3735, 2826));
        FieldTales.LateBloom(At(3340, 2868));
        Gardens.PotsOfThisLand(stage);

        // Room in all of this: in the moustache, among the hats, in a beard, in the bell of the tuba, on a sleeve.
        Chart.Amid(stage, 336, 2450, size: .56f, before: 120, lean: 0);
        Chart.Amid(stage, 1131, 1996, size: .56f, before: 140);
        Chart.Amid(stage, 1316, 2012, size: .54f, before: 80, lean: 0);
        Chart.Amid(stage, 3246, 2884, size: .56f, before: 60);
        // And where there has always been some.
        Chart.Amid(stage, 2144, 2316);
        Chart.Amid(stage, 3135, 2523);
        Chart.Amid(stage, 656, 2272, size: .58f, before: 160);
        Remnants.Sit(stage, 1823, 616);
    }

    /// <summary>Faces behind towers, heads behind parapets, and the same cat twice.</summary>
    static void Tidy(Stage stage)
    {
        // They have come for the lullaby, and not to sit behind the tower.
        Remnants.Shift(stage, 2380, 445, right: -34, down: -2);
        Remnants.Shift(stage, 2366, 409, right: -90, down: 45);
        Remnants.Shift(stage, 2338, 472, right: -24, down: 20);
        Remnants.Refuse(stage, (2310, 433));
        Remnants.Drop(stage, (905, 802));
        Remnants.Shift(stage, 190, 870, right: 24, down: -6);
        // Three heads stood right above one another.
        Remnants.Shift(stage, 595, 2034, right: 44, down: -4);
        if (stage.Solids.Find(solid => solid is { Motif: nameof(Animals.Cat), Foot: { } foot } && SKPoint.Distance(foot, new(861, 1290)) < 3) is { Foot: { } paws } cat)
            cat.Draw = pen => pen.Moved(paws.X, paws.Y, () => Critters.DrawTerrier(pen, Hex("#e0a860")));

        // They pull in a row, and nobody stands before them.
        Remnants.Drop(stage, (817, 2277));
        Remnants.Shift(stage, 737, 2265, right: 22);
        Remnants.Shift(stage, 785, 2261, right: 26);
        Remnants.Shift(stage, 832, 2257, right: 30);
        FiestaOriginals.HaulingRope(stage, new(832, 2257), new(690, 2180), new(760, 2203), new(795, 2203), new(846, 2202), new(890, 2224));
    }
}
