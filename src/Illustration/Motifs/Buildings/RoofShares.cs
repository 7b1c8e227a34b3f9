namespace Roamly.Illustration;

/// <summary>
/// Which stories are told on the flat roofs of a place, and of no other. Tea, hens and laundry are on roofs everywhere.
/// </summary>
static partial class RoofScenes
{
    /// <summary>
    /// The own ones come whenever the dice deal them, for the first time. Others come instead of what belongs to another place:
    /// some for one certain scene, because something is hidden there that belongs to both, or because that one has been played already.
    /// </summary>
    sealed record Share(Scene[] Own, (Scene Dealt, Scene Instead)[] Certain, Scene[] Others);

    delegate void Scene(Stage stage, float x, float y, float z, Dice dice);

    static readonly Scene[] Everyday = [TeaParty, Dinner, BedSheets, Vegetables, Pigeons, Hens, Sunbathers, Sleeper],
        EverydayInSnow = [Pigeons, Hens];

    static readonly Dictionary<string, Share> Shares = new()
    {
        ["harbour"] = new([Band], [], [Helm, BottledCat]),
        ["desert"] = new([Barber, Painter, Wings, Stargazers], [], [CarpetOnLead, SoupGenie, HotFloor, SandSnowman, DancingLaundry]),
        ["cafes"] = new([Sculptor, GoatChess, Scarf], [], [Fencers, Pancake, SamePoodle, Onions]),
        ["fiesta"] = new(
            [Cinema, Bathtub, Grill],
            [
                (Cinema, PaperMoon),
                (Beehives, FlowerHat),
                (Scarf, OneManBand),
                (Strongest, CactusHug),
                (TableTennis, Watchdog),
                (TableTennis, Dominoes),
                (Grill, PaintedCorner),
                (Dinner, CatQueen),
                (Sleeper, BroomDance),
                (BedSheets, FlyingTortillas),
                (Sculptor, HoseCharmer),
                (PaddlingPool, PricklyKeeper),
                (Tightrope, CactusJuggler),
            ],
            [GentleWrestler, Watchdog, DonkeyHammock, LoudCock]
        ),
        ["spices"] = new([Strongest, Beehives, Trampoline, Gymnastics], [], [Moustache, PedalFan, SofaCow, LivingPieces, ColourfulPaws]),
        ["island"] = new([Tightrope], [(Barber, CatHedge)], [NetMender]),
        ["beach"] = new(
            [PaddlingPool, TableTennis, Pillows],
            [(Tightrope, Limbo), (Bathtub, PaddlingPool)],
            [DrySurfer, KitchenSamba, GoalDog, ToucanSchool]
        ),
    };

    /// <summary>What is played here when the dice have dealt this.</summary>
    static Scene Choose(Stage stage, Scene dealt, SKPoint at)
    {
        int Times(Scene scene) => stage.Told.Count(told => told == scene.Method.Name);
        var everyday = stage.Theme.Snow ? EverydayInSnow : Everyday;
        if (!Shares.TryGetValue(stage.Place, out var share))
            return dealt;
        var certain = share.Certain.Where(pair => pair.Dealt == dealt).Select(pair => pair.Instead);
        if (everyday.Contains(dealt))
            return Times(dealt) == 0 ? dealt : certain.FirstOrDefault(story => Times(story) == 0) ?? dealt;
        // At the edge it would be told to nobody.
        if (at is not { X: > 60 and < Stage.Width - 60, Y: > 110 and < Stage.Height - 20 })
            return stage.Theme.Snow && everyday.All(scene => Times(scene) > 1) ? NobodyHome : everyday.MinBy(Times)!;
        if (share.Own.Contains(dealt) && Times(dealt) == 0)
            return dealt;
        return certain.Concat(share.Others).FirstOrDefault(story => Times(story) == 0)
            ?? everyday.Where(scene => Times(scene) < 2).MinBy(Times)
            ?? NobodyHome;
    }

    /// <summary>Is it a story that somebody retells, and not what is seen on any roof?</summary>
    public static bool IsStory(string scene) =>
        scene != nameof(NobodyHome) && !Everyday.Any(everyday => everyday.Method.Name == scene);

    /// <summary>Two notes in the air.</summary>
    static void Notes(Stage stage, float x, float y, float z) =>
        stage.Stand(x, y, z, .05f, 3, halfWidth: 40, shadow: 0, pen =>
        {
            Festivities.Note(pen, new(-16, -132));
            Festivities.Note(pen, new(18, -148));
        });

    /// <summary>A roof where nothing happens: the eye needs some.</summary>
    static void NobodyHome(Stage stage, float x, float y, float z, Dice dice)
    {
        switch (dice.Whole(0, stage.Theme.Snow ? 2 : 4))
        {
            case 0:
                for (int i = 0; i < 4; i++)
                    Shrubs.Pot(stage, x - .8f + i * .45f, y - .7f, z, dice, dice.Between(.9f, 1.2f));
                Animals.Cat(stage, x + .2f, y + .3f, z, dice);
                break;
            case 1:
                Goods.Crate(stage, x - .6f, y - .6f, z, dice);
                Shrubs.Pot(stage, x + .5f, y - .6f, z, dice, 1.2f);
                Shrubs.Pot(stage, x - .7f, y + .5f, z, dice);
                break;
            case 2:
                Washing.Line(stage, x - .9f, y, x + .9f, z, dice);
                Shrubs.Pot(stage, x + .7f, y - .7f, z, dice, 1.1f);
                break;
            default:
                Washing.Sunshade(stage, x, y - .2f, z, dice, .8f);
                Rug(stage, x, y + .1f, z, 1.4f, 1.1f, dice.Pick(stage.Theme.Cloth));
                Animals.Cat(stage, x + .1f, y + .3f, z, dice);
                break;
        }
    }
}
