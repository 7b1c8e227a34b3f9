namespace Roamly.Illustration;

/// <summary>The river, and the stories that somebody will tell at home.</summary>
public sealed partial class Savanna
{
    static readonly Trail River = new(
        (1010, 356),
        (985, 440),
        (900, 530),
        (856, 630),
        (740, 740),
        (565, 860),
        (440, 950),
        (270, 1010),
        (140, 1130),
        (-120, 1230)
    );

    static void Put(float px, float py, Action<float, float> put)
    {
        var at = Seen(px, py);
        put(at.X, at.Y);
    }

    /// <summary>Where the river comes from: it winds away to the horizon.</summary>
    static readonly Trail Headwater = new((1004, 374), (1012, 354), (1052, 341), (1030, 329), (980, 321), (994, 313), (1016, 309));

    static float RiverWidth(float share) => .7f + 2.1f * MathF.Min(1, share * 3);

    /// <summary>The river with its banks, narrower the farther it is away.</summary>
    static SKPath Watercourse(float banks, float wobble)
    {
        const float far = .34f;
        var near = River.Band(share => (RiverWidth(share) + banks) * MathF.Min(1, far + share * 7), wobble);
        return near.Op(Headwater.Band(share => (RiverWidth(0) + banks) * far * (1 - share)), SKPathOp.Union);
    }

    public override void Enliven(Stage stage)
    {
        static void Mongoose(Stage stage, float x, float y, float z, Dice dice) => Cats.Mongoose(stage, x, y, dice);
        static void Balloon(Stage stage, float x, float y, float z, Dice dice) =>
            stage.Stand(x, y, z, .3f, 3, halfWidth: 60, shadow: 0, pen => Balloons.Far(pen, 0, -5, .75f, 5));
        static void Gazelle(Stage stage, float x, float y, float z, Dice dice) => Herds.Gazelle(stage, x, y, dice);
        Life.Runs(stage, Gazelle, new(1100, 1010), new(1270, 960), seed: 1);
        Life.Runs(stage, Animals.Goat, new(3650, 2214), new(3560, 2230), seed: 2);
        Life.Runs(stage, Mongoose, new(1480, 2170), new(1640, 2130), seed: 3);
        Life.Drifts(stage, Balloon, new(735, 250), new(835, 170), seconds: 20, height: 9);
    }

    static void Stream(Stage stage)
    {
        stage.Ground(pen =>
        {
            pen.Flat(Watercourse(.8f, .16f), Hex(Rains(stage) ? "#b8683f" : "#d9a070"));
            pen.Fill(Watercourse(.3f, .08f), "#a9583c", 2.2f, 0);
            var water = Watercourse(0, .06f);
            pen.Fill(water, "#5fb8b4", 2.4f, 0);
            NaturalGround.Water(pen, water, Hex("#a9dcc4"), Hex("#3f9aa2"), 6);
        });
        River.Mark(stage, 2.6f);
        Put(565, 860, (x, y) => Crossing.Stones(stage, x - 1.55f, y, 6));
    }

    static void RiverLife(Stage stage, Dice dice)
    {
        int which = 0;
        foreach (var (px, py) in new[] { (456f, 950f), (296f, 1008f), (156f, 1116f), (16f, 1186f) })
            Put(px, py, (x, y) => Crossing.Patient(stage, x, y, which++));
        Put(392, 846, (x, y) => Crossing.Guard(stage, x, y, dice));
        for (float share = .1f; share < .97f; share += .022f)
        {
            float aside = dice.Side() * dice.Between(1.35f, 1.6f);
            var at = River.Ground(share, aside);
            if (share is < .42f or > .58f && stage.Plot.TakeAround(at.X, at.Y, .2f, .2f))
                Bush.Reeds(stage, at.X, at.Y, dice);
        }
    }

    static void Scenes(Stage stage, Dice dice)
    {
        RiverLife(stage, dice);
        PoolLife(stage, dice);
        Put(2860, 596, (x, y) => Balloons.Landing(stage, x, y, dice));
        Put(3750, 432, (x, y) => Airport.Terminal(stage, x, y, dice));
        Airport.Runway(stage, Airstrip, dice);
        Put(2150, 1100, (x, y) => Outings.GiraffeDoctor(stage, x, y, dice));
        Put(586, 1916, (x, y) => Mischief.StolenPicnic(stage, x, y, dice));
        Put(165, 1965, (x, y) => Mischief.Portraits(stage, x, y, dice));
        OnRoads(stage, dice);
        Nonsense(stage, dice);
        Put(1260, 2204, (x, y) => Outings.BusStop(stage, x, y, dice));
        Put(1440, 2930, (x, y) => Outings.TortoiseRace(stage, x, y, dice));
        Put(590, 2486, (x, y) => Outings.Hairdresser(stage, x, y, dice));
        foreach (var (px, py) in new[] { (150f, 450f), (270f, 500f), (400f, 450f), (700f, 470f) })
            Put(px, py, (x, y) => Herds.Cattle(stage, x, y, dice, toLeft: false));
        Put(60, 500, (x, y) => Herds.Herder(stage, x, y, dice));
    }

    static void Nonsense(Stage stage, Dice dice)
    {
        Put(1064, 736, (x, y) => Capers.Lemonade(stage, x, y, dice));
        Put(1960, 740, (x, y) => Capers.HeadsInSand(stage, x, y, dice));
        Put(1700, 1010, (x, y) => Capers.StripePainter(stage, x, y, dice));
        Put(2440, 1934, (x, y) => Capers.TugOfWar(stage, x, y, dice));
        Put(2420, 2990, (x, y) => Capers.Seesaw(stage, x, y, dice));
        Put(3960, 1976, (x, y) => Capers.Hammock(stage, x, y, dice));
        foreach (var (px, py, count) in new[] { (330f, 2080f, 10), (600f, 2100f, 8), (2700f, 2130f, 9) })
            Put(px, py, (x, y) => Herds.GuineaFowl(stage, x, y, count, dice));
        foreach (var (px, py) in new[] { (3150f, 426f), (3350f, 412f), (3480f, 430f) })
            Put(px, py, (x, y) => Herds.Gazelle(stage, x, y, dice, toLeft: false));
        foreach (
            var (px, py, size, act) in new[]
            {
                (3800f, 1170f, 1f, Act.Wave),
                (3840f, 1196f, .7f, Act.Cheer),
                (3890f, 1214f, 1, Act.Phone),
                (3950f, 1246f, .74f, Act.Cheer),
            }
        )
            Put(px, py, (x, y) => People.Add(stage, x, y, 0, dice, act, size, away: size < 1));
        Put(150, 3020, (x, y) => Herds.Warthogs(stage, x, y, dice));
    }

    /// <summary>Lilies, and somebody who has understood what a pool is for.</summary>
    static void PoolLife(Stage stage, Dice dice)
    {
        stage.Ground(pen =>
        {
            var grain = new Dice(91);
            foreach (var (px, py, count) in new[] { (1330f, 1660f, 13), (1740f, 1690f, 11), (2080f, 1330f, 9) })
                for (int i = 0; i < count; i++)
                {
                    SKPoint lily = new(px + grain.Between(-120, 120), py + grain.Between(-34, 34));
                    // None lies on the bank.
                    while (!InPool(lily.X, lily.Y, .92f))
                        lily = Between(lily, new(PoolX, PoolY), .1f);
                    Crossing.Lily(pen, lily.X, lily.Y, grain);
                }
        });
        Put(1560, 1672, (x, y) => Crossing.Lounger(stage, x, y));
        for (int i = 0; i < 6; i++)
            Put(24 + i * 32, 2262 + i % 2 * 8, (x, y) => Cats.Mongoose(stage, x, y, dice));
    }

    static void OnRoads(Stage stage, Dice dice)
    {
        void Drive(float px, float py, Action<float, float> put) => Put(px, py, (x, y) =>
            {
                stage.Plot.Mark(x - 2.3f, y - 1.3f, x + 2.5f, y + 1.5f, false);
                put(x - 1.8f, y - .8f);
            });
        Drive(340, 1800, (x, y) => Mischief.LionOnRoof(stage, x, y, dice));
        Drive(970, 2132, (x, y) => Mischief.StuckJeep(stage, x, y, dice));
        Put(1262, 2026, (x, y) => Mischief.Spectator(stage, x, y, dice, toLeft: true));
        Drive(1990, 2030, (x, y) => Mischief.CarWash(stage, x, y, dice));
        foreach (var (px, py, load) in new[] { (1620f, 2080f, 1), (3010f, 1720f, 0) })
            Put(px, py, (x, y) => Outings.LoadedBicycle(stage, x, y, dice, load));
        foreach (var (px, py) in new[] { (3650f, 2150f), (3760f, 2110f), (3800f, 2200f), (3920f, 2130f) })
            Put(px, py, (x, y) => Herds.Cattle(stage, x, y, dice, toLeft: false));
        Put(3560, 2190, (x, y) => Herds.Herder(stage, x, y, dice));
    }
}
