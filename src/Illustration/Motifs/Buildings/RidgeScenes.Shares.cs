namespace Roamly.Illustration;

/// <summary>Which stories are told on the pitched roofs of a place, and of no other.</summary>
static partial class RidgeScenes
{
    /// <summary>The own ones come when the dice deal them, for the first time. Others come instead of what belongs to another place.</summary>
    sealed record Share(Scene[] Own, Scene[] Others)
    {
        public Scene[] InSnow { get; init; } = [];
        public Scene[] InSun { get; init; } = [];
    }

    delegate void Scene(Stage stage, RoofSlope roof, float middle, Dice dice);

    static readonly Dictionary<string, Share> Shares = new()
    {
        ["harbour"] = new([CatChoir, Burglar, GullThief, KiteRescue], [DrySailors, LittleLighthouse, Crab]),
        ["winter"] = new([Sweep, SausageThief, StuckInChimney, Snowman, Cocoa, Icicles, Tilers], [FreeHeat, RoofPiano])
        {
            InSnow = [EarlyReindeer, FirstStar],
            InSun = [Sunflower, Hammock, WrongStork],
        },
        ["station"] = new([Sleepwalker, Anglers, LongJohns, Sledge, SkiJump], [Cuckoo]) { InSun = [Mower] },
        ["canals"] = new([Weathercock, Postman, Shovellers], [LockedBicycle, HighPasture, CoffeeMill]),
    };

    /// <summary>What happens here when the dice have dealt this.</summary>
    static Scene Choose(Stage stage, Scene dealt)
    {
        if (!Shares.TryGetValue(stage.Place, out var share))
            return dealt;
        bool IsNew(Scene scene) => !stage.Told.Contains(scene.Method.Name);
        Scene[] others = [.. stage.Theme.Snow ? share.InSnow : share.InSun, .. share.Others];
        var story = share.Own.Contains(dealt) && IsNew(dealt) ? dealt : others.FirstOrDefault(IsNew);
        if (story == null)
            return Skylights;
        stage.Told.Add(story.Method.Name);
        return story;
    }

    /// <summary>A roof where nothing happens: the eye needs some.</summary>
    static void Skylights(Stage stage, RoofSlope roof, float middle, Dice dice)
    {
        bool lit = stage.Theme.Night && dice.Chance(.6f);
        float[] places = dice.Pick(new[] { -.8f, .25f }, [-.3f], [.3f]);
        float half = (roof.AlongX ? roof.Y1 - roof.Y0 : roof.X1 - roof.X0) / 2,
            low = .38f + MathF.Min(.3f, .42f / half);
        Flat(stage, roof, middle - .9f, middle + .9f, (pen, at) =>
        {
            foreach (float left in places)
                Skylight(pen, [at(middle + left, .38f), at(middle + left + .55f, .38f), at(middle + left + .55f, low), at(middle + left, low)], lit);
        });
        if (lit)
            foreach (float left in places)
            {
                var (glassX, glassY, glassZ) = roof.At(middle + left + .27f, (.38f + low) / 2);
                stage.Lamp(glassX, glassY, glassZ, 110, "#ffc070", .6f);
            }
        Stack(stage, roof, middle + dice.Pick(-.7f, .8f));
        int birds = dice.Whole(0, 4);
        for (int i = 0; i < birds; i++)
        {
            var (x, y, z) = roof.At(middle - .22f + i * .48f, .02f + i % 2 * .07f);
            Animals.Pigeon(stage, x, y, z, dice);
        }
        if (birds > 0)
            return;
        var (catX, catY, catZ) = roof.At(middle + .1f, .03f);
        Animals.Cat(stage, catX, catY, catZ, dice);
    }

    static void Skylight(Pen pen, SKPoint[] frame, bool lit)
    {
        pen.Fill(Polygon(frame), lit ? "#ffcf84" : pen.Theme.Night ? "#4a5a90" : "#9fc8dc", 2, 0);
        pen.Stroke(Polygon(frame), pen.Theme.Cream, 4.4f, exact: true);
        pen.Stroke(OpenLine(Between(frame[0], frame[1], .5f), Between(frame[3], frame[2], .5f)), pen.Theme.Cream, 2.4f);
        if (pen.Theme.Snow)
            pen.Stroke(OpenLine(frame[3], frame[2]), pen.Theme.SnowColour, 8);
    }
}
