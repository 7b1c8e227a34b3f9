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

/// <summary>A flag for every country that has one, under its code in capitals.</summary>
sealed class FlagsJob() : DrawingsJob("flags")
{
    protected override IEnumerable<(string, Drawing, int)> Drawings =>
        Flag.Countries.Select(code => ($"flags/{code.ToUpperInvariant()}", (Drawing)new Flag(code), 120));
}

/// <summary>Faces and frames for the player's passport. Saved profiles name them: never rename one, add new ones at the end.</summary>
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
    ];

    protected override IEnumerable<(string, Drawing, int)> Drawings =>
        Enumerable
            .Range(0, ProfileFace.Count)
            .Select(number => ($"profile/faces/{number + 1:00}", (Drawing)new ProfileFace(number), 256))
            .Concat(Frames.Select(frame => ($"profile/frames/{frame.Name}", (Drawing)frame.Frame, 256)));
}
