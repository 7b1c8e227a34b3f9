using System.Globalization;

namespace Roamly.Illustration;

/// <summary>Something that could differ: a whole solid, or one of the twists that it offers.</summary>
sealed record Idea(Solid Solid, ChangeKind Kind, int Twist, string What, SKPoint At, bool Person)
{
    /// <summary>How far it moves to the side, in pixels of the picture.</summary>
    public float Step { get; init; }

    /// <summary>What happens to it as a whole, and where it ends above.</summary>
    public Trick? Trick { get; init; }
    public SKPoint Top { get; init; }

    /// <summary>All that it takes to draw it once more in the same picture, in a few words.</summary>
    public string Write(Picture picture) =>
        string.Create(
            CultureInfo.InvariantCulture,
            $"{Array.IndexOf(picture.Order, Solid)} {Kind} {Twist} {Step} {Array.IndexOf(Trick.All, Trick)} {Top.X} {Top.Y}"
        );

    /// <summary>Nothing, if the picture has fewer solids by now.</summary>
    public static Idea? Read(Picture picture, string text)
    {
        string[] words = text.Split(' ');
        int Whole(int at) => int.Parse(words[at], CultureInfo.InvariantCulture);
        float Number(int at) => float.Parse(words[at], CultureInfo.InvariantCulture);
        if (Whole(0) >= picture.Order.Length)
            return null;
        return new(picture.Order[Whole(0)], Enum.Parse<ChangeKind>(words[1]), Whole(2), What: "", At: default, Person: false)
        {
            Step = Number(3),
            Trick = Whole(4) < 0 ? null : Trick.All[Whole(4)],
            Top = new(Number(5), Number(6)),
        };
    }
}

/// <summary>Collects what could differ in a part of a picture.</summary>
sealed class DifferenceIdeas(Picture picture, SKRect area, Visibility visible)
{
    /// <summary>What moves goes by more than its own width, or it looks like a misprint; the first free place is taken.</summary>
    static readonly float[] Steps = [1.7f, -1.7f, 2.2f, -2.2f, 2.8f, -2.8f];

    /// <summary>Nobody smiles about a stone more or less.</summary>
    static readonly HashSet<string> Dull = ["Rock", "Rocks", "Stone", "Stones", "Boulder", "Tuft", "Grass", "Bush", "Shrub"];

    /// <summary>What has moved keeps this far from everything else, or it stands in a door.</summary>
    const float Clear = .3f;

    const float Crown = .5f;

    readonly BareGround ground = new(picture, area);
    readonly HashSet<Solid> markers = [.. picture.Offers.Select(offer => offer.Marker)];
    readonly HashSet<Solid> hosts = [.. picture.Order.Select(solid => solid.Host).OfType<Solid>()];

    public List<Idea> All()
    {
        var solids = picture.Order.Where(solid => visible.Of(solid) > 500 && solid.Bounds.IntersectsWith(area)).ToArray();
        return [.. solids.AsParallel().AsOrdered().SelectMany(Of)];
    }

    IEnumerable<Idea> Of(Solid solid)
    {
        var twists = Twists.Of(solid, picture.Theme);
        return twists
            .Offered.Select((twist, i) => new Idea(solid, twist.Kind, i, twist.What, twist.At, twist.Person))
            .Where(idea => area.Contains(idea.At))
            .Concat(Whole(solid, twists.AnybodySits));
    }

    /// <summary>What can be done with everything that stands alone, as long as its shadow can follow.</summary>
    IEnumerable<Idea> Whole(Solid solid, bool sits)
    {
        if (solid.Foot is not { } foot || !area.Contains(foot) || solid.Shadow == null || hosts.Contains(solid))
            yield break;
        if (solid.Bounds is not { Width: > 30 and < 250, Height: > 30 and < 340 } || visible.Of(solid) < 900 || Glows(solid))
            yield break;
        if (Dull.Contains(solid.Motif) || IsTaken(solid, 0) || HasOtherShadow(solid))
            yield break;
        string who = solid.IsPerson ? "Somebody" : $"Something ({solid.Motif})";
        Idea Make(ChangeKind kind, string what) => new(solid, kind, -1, $"{who} {what}", foot, solid.IsPerson);
        yield return Make(ChangeKind.Missing, "is missing");
        if (sits)
            yield break;
        yield return Make(ChangeKind.Turned, "looks the other way");
        yield return Make(ChangeKind.Bigger, "has grown");
        var (width, _, _, top) = SolidMask.Of(solid, picture.Theme);
        foreach (var trick in Trick.All)
            yield return Make(ChangeKind.Swapped, "") with
            {
                What = $"{(solid.IsPerson ? "Somebody" : "Something")} {trick.What}",
                Trick = trick,
                Top = top,
            };
        float step = Steps.Select(share => share * width).FirstOrDefault(step => IsFree(solid, foot, step, width / 2));
        if (step != 0)
            yield return Make(ChangeKind.Moved, "has moved") with { Step = step };
    }

    /// <summary>A crown casts a shadow beside that of its trunk, which would stay where it was.</summary>
    bool HasOtherShadow(Solid solid) =>
        picture.ShadowFeet.Any(foot => MathF.Abs(foot.X - solid.X) < Crown && MathF.Abs(foot.Y - solid.Y) < Crown);

    /// <summary>Its light would stay where it was.</summary>
    bool Glows(Solid solid) => picture.Theme.Night && solid.Lamps.Count > 0;

    bool IsFree(Solid solid, SKPoint foot, float step, float reach) =>
        area.Contains(foot.X + step, foot.Y) && !IsTaken(solid, step, Clear) && ground.IsSame(foot, step, reach);

    /// <summary>Does a thing touch another one, here or some steps aside: a chair below somebody, a rope in his hand?</summary>
    bool IsTaken(Solid solid, float step, float clear = 0)
    {
        float aside = step / View.Across / 2;
        return picture.Order.Any(other =>
            other != solid
            && !markers.Contains(other)
            && other.X0 < solid.X1 + aside + clear
            && other.X1 > solid.X0 + aside - clear
            && other.Y0 < solid.Y1 - aside + clear
            && other.Y1 > solid.Y0 - aside - clear
            && other.Z0 < solid.Z1
            && other.Z1 > solid.Z0 - .1f
        );
    }
}
