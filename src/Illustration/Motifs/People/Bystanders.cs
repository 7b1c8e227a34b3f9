namespace Roamly.Illustration;

/// <summary>
/// What somebody sees happen: where it is in the picture, seen from the own shoulders, and what the dice say about the answer. Only
/// who is free may move; all others have their part in something else and show no more than their mood.
/// </summary>
sealed record Spectacle(SKPoint Aim, float Luck, bool IsFree);

/// <summary>Somebody who stands somewhere, and may have a story before the eyes once the place is built.</summary>
sealed class Bystander(SKPoint shoulders, float luck, bool isFree)
{
    public Spectacle? Spectacle { get; private set; }

    public void Notice(IEnumerable<SKPoint> stories)
    {
        const float nearest = 50,
            farthest = 330;
        var aims = stories
            .Select(story => story - shoulders)
            .Where(aim => Far(aim) is > nearest and < farthest)
            .ToArray();
        if (aims.Length > 0)
            Spectacle = new(aims.MinBy(Far), luck, isFree);
    }

    /// <summary>What is above or below in the picture is farther away on the ground.</summary>
    static float Far(SKPoint aim) => MathF.Sqrt(aim.X * aim.X + aim.Y * aim.Y * 1.7f);
}

/// <summary>Turns those who stand near a story to it: they point, laugh, film or run.</summary>
static class Bystanders
{
    /// <summary>Motifs that nobody passes without a look. Whatever is composed as a <see cref="Tableau"/> is a story anyway.</summary>
    static readonly HashSet<string> Stories =
    [
        .. (
            "GiantFish Knot PelicanQueue TugOfWar Wedding Puppets Sofa Divers Busker Choir Dolphin Bandstand "
            + "Avalanche IceHole FamilyPortrait SleepyBear DogsTurn SnowmenAtTable DeerLaundry Snowballs Giant "
            + "BowingDeer BuffaloBath FlowingNoodles GreatBonsai GreatBrush Seesaw Drums RicePounding Goldfish FlyingCarps "
            + "CheeseChase LivingStatue LongestLoaf Lookalikes RunawayLobster SnailRace RaftConcert "
            + "AgaveBarber ArmadilloBall Beast DonkeysSunday GrandmotherWins OldFriends Serenade Pinata Band "
            + "Blocked Curling RunawayWool TimetableGoat Luggage CheeseMakers Landing "
            + "Elephant Canopy Cricket HotAirBalloon Jeep Barber "
            + "HideAndSeek SkippingRope StubbornDonkey TheBigOne BuriedFather JealousCat GoatPicnic Cake Polo "
            + "Captain Crossroads FalseMoon Octopuses OnlyTrousers Painters Rehearsal SandCastle Dig "
            + "CarWash GiraffeDoctor HeadsInSand StripePainter Thief TortoiseRace StuckJeep Football "
            + "FilmTeam Hairdresser Photographers Baboon Giraffe Lion Crocodile Rhino Hippo "
            + "PianoHoist StreetOrgan Scales Porters Castle Volleyball Whale DogWalker "
            + "Mourner Sculptor Tightrope"
        ).Split(' '),
    ];

    public static bool IsStory(Solid solid) => Stories.Contains(solid.Motif);

    /// <summary>Called when everything stands: who looks at what?</summary>
    public static void LookAround(Stage stage)
    {
        SKPoint[] stories =
        [
            .. stage.Happenings,
            .. stage
                .Solids.Where(solid => IsStory(solid) && solid is { Z0: < 1, Host: null })
                .Select(solid => stage.At(solid.X, solid.Y, MathF.Min(1.2f, (solid.Z0 + solid.Z1) / 2))),
        ];
        foreach (var bystander in stage.Bystanders)
            bystander.Notice(stories);
    }

    /// <summary>
    /// The pose of somebody who sees this. One hand stays where it is, and so does whatever could be under the arm or in the arms:
    /// things are hidden there.
    /// </summary>
    public static Pose Join(Pose pose, Spectacle spectacle, bool carries, ref bool toLeft)
    {
        var aim = spectacle.Aim;
        bool away = pose.Turned is Turned.Back or Turned.HalfBack,
            turned = MathF.Abs(aim.X) > 24 && toLeft != aim.X < 0,
            free = spectacle.IsFree && pose.Hip > 40.5f && MathF.Abs(pose.Lean) < 10 && pose is { HoldsBehind: null, Act: not Act.Steer };
        bool handsFull = pose.Holds != null && pose.Act is not (Act.Phone or Act.Eat or Act.Read),
            inArms = pose.Act is Act.Talk or Act.Watch || pose is { Near.X: > -4 and < 7, Far: { X: > 0, Y: > 0 } };
        // Who looks the other way goes on with what he does, unless he can turn.
        if (away && aim.Y > 50 && (!free || carries) || turned && (!free || handsFull || pose.Act == Act.Talk))
            return pose;
        if (away && aim.Y > 50)
            (away, pose) = (false, pose with { Turned = Turned.Half });
        toLeft ^= turned;
        var gaze = Point(toLeft ? -aim.X : aim.X, aim.Y);
        float far = MathF.Max(1, gaze.Length);
        gaze = Point(gaze.X / far, gaze.Y / far);
        pose = pose with { IsMoved = true, Gaze = gaze, Mood = Moods.Before(spectacle.Luck * 7 % 1) };
        if (!free || handsFull || inArms)
            return pose;
        float choice = spectacle.Luck;
        var hand = Point(9 + MathF.Max(.3f, gaze.X) * 25, MathF.Min(-1, 4 + gaze.Y * 25));
        if (choice < .34f)
            return pose with { Far = hand, Holds = null };
        if (away)
            return pose;
        if (choice < .52f)
            return pose with
            {
                Far = Point(23, -7),
                Holds = null,
                HoldsBehind = Carried.Camera,
                Mood = Mood.Happy,
                Nod = -2,
            };
        if (choice < .7f)
            return pose with { Far = Point(17, -17), Holds = null, Mood = Mood.Laughing, Nod = -9 };
        if (pose.Act == Act.Walk)
            return pose with
            {
                NearFoot = Point(-21, -13),
                FarFoot = Point(17, -1),
                Far = Point(-15, 12),
                Lean = 9,
                Mood = Mood.Amazed,
            };
        return pose;
    }

    /// <summary>Age bends the back, and a free hand holds a stick.</summary>
    public static Pose Aged(Pose pose)
    {
        if (pose.Hip < 41 || MathF.Abs(pose.Lean) > 5 || pose.Turned == Turned.Front)
            return pose;
        pose = pose with { Lean = pose.Lean + 5, Nod = pose.Nod + 5 };
        bool free = pose is { Holds: null, HoldsBehind: null, Near.Y: > 15, Far.Y: > 15 } && pose.Act is not (Act.Watch or Act.Talk);
        return free ? pose with { Near = Point(-7, 25), Far = Point(19, 19), HoldsBehind = Carried.Stick } : pose;
    }
}
