using Roamly.Engine;
using Roamly.Illustration.Interface;
using SkiaSharp;

namespace Roamly.ContentBuilder;

/// <summary>Drawings of the interface that data names by a key, as pictures of one height.</summary>
abstract class DrawingsJob(string name) : Job(name)
{
    public override IReadOnlyList<string> Inputs =>
        ["src/Illustration/Interface", "src/Illustration/Ink", "tools/ContentBuilder/Pictures"];

    protected abstract IEnumerable<(string Key, Drawing Drawing, int Height)> Drawings { get; }

    public override IEnumerable<Pack> Make() => [new(Name, [.. Drawings.Select(File)])];

    static BundleFile File((string Key, Drawing Drawing, int Height) wanted)
    {
        using var print = wanted.Drawing.Print(wanted.Height / wanted.Drawing.Size.Height);
        using var picture = SKBitmap.FromImage(print.Image);
        return new(wanted.Key, "Image", ImageFiles.Exact(picture));
    }
}

/// <summary>
/// A flag for every country that has one, under its code in capitals; one for all others, and that of the computer.
/// </summary>
sealed class FlagsJob() : DrawingsJob("flags")
{
    protected override IEnumerable<(string, Drawing, int)> Drawings =>
        Flag
            .Countries.Select(static code => (Name: code.ToUpperInvariant(), Flag: new Flag(code)))
            .Append((Name: "AI", Flag: Flag.Robot))
            .Append((Name: "unknown", Flag: new("")))
            .Select(static flag => ($"flags/{flag.Name}", (Drawing)flag.Flag, 120));
}

/// <summary>What a match shows with effects that only pictures have: they repeat, and light runs over them.</summary>
sealed class DuelJob() : DrawingsJob("duel")
{
    protected override IEnumerable<(string, Drawing, int)> Drawings =>
        [("duel/pattern", new DuelPattern(), (int)new DuelPattern().Size.Height), ("duel/crown", Icons.Crown, 210)];
}

/// <summary>
/// Faces and frames for the player's passport. Saved profiles name them: never rename one, add new ones at the end.
/// </summary>
sealed class ProfileJob() : DrawingsJob("profile")
{
    static readonly (string Name, ProfileFrame Frame)[] Frames =
    [
        ("plain", new(Rim.Plain)),
        ("scallops", new(Rim.Scallops) { Colour = Palette.Coral }),
        ("rope", new(Rim.Rope) { Colour = Palette.Kraft }),
        ("rays", new(Rim.Rays) { Colour = Palette.Sun }),
        ("laurel", new(Rim.Laurel) { Colour = Palette.Leaf }),
        ("waves", new(Rim.Waves) { Colour = Palette.Sky }),
        ("lamps", new(Rim.Lamps) { Colour = Palette.Plum }),
        ("lace", new(Rim.Lace) { Colour = Palette.Rose }),
        ("AI", new(Rim.Lamps) { Colour = Palette.Steel }),
    ];

    protected override IEnumerable<(string, Drawing, int)> Drawings =>
        Enumerable
            .Range(0, ProfileFace.Count)
            .Select(number => ($"profile/faces/{number + 1:00}", (Drawing)new ProfileFace(number), 256))
            .Append(("profile/faces/AI", new RobotFace(), 256))
            .Concat(Frames.Select(frame => ($"profile/frames/{frame.Name}", (Drawing)frame.Frame, 256)));
}
