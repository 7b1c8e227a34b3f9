using Roamly.Engine;
using Roamly.Game.Content.Files;
using Roamly.Illustration;
using SkiaSharp;

namespace Roamly.ContentBuilder;

/// <summary>Draws a picture and finds its hiding places: once for all levels that play there.</summary>
public sealed class PictureJob(PictureRecipe recipe, Sources places) : Job($"picture_{recipe.Name}")
{
    public static string KeyOf(PictureRecipe recipe) => $"pictures/{recipe.Name}";

    /// <summary>What people have chosen by eye in its levels: there other things look at home, too.</summary>
    public IReadOnlyList<Pin> Chosen { get; init; } = [];

    /// <summary>The same in a line.</summary>
    public string ChosenText => string.Join(' ', Chosen.Select(pin => $"{pin.Point.X} {pin.Point.Y}"));

    readonly OpenPicture _open = new();

    string Key => KeyOf(recipe);

    string Image => $"{Key}/image";

    string Plan => $"{Key}/plan";

    public override int Weight => 1000;

    public override string Recipe => $"{recipe.Place.Name} {recipe.Moment}";

    public override IReadOnlyList<string> Inputs =>
        [
            "src/Illustration/Ink",
            "src/Illustration/Scene",
            "src/Illustration/Items",
            "src/Illustration/Hiding",
            "!src/Illustration/Hiding/Dealing/",
            "!src/Illustration/Hiding/Differences/",
            "src/Game/Content/Files/PictureFile.cs",
            "src/Game/Content/Files/MovingPart.cs",
            "src/Game/Content/Files/Shapes.cs",
            "src/Game/Content/Files/DataFile.cs",
            "tools/ContentBuilder/Pictures",
            .. places.Of(recipe.Place.GetType().Name),
        ];

    public override IEnumerable<Pack> Make()
    {
        using var scene = new Picture(recipe.Place, recipe.Moment);
        using var drawn = scene.Draw();
        using var plan = HidingPlan.For(scene, drawn);
        yield return new(Name, [new(Image, "Image", ImageFiles.Picture(drawn)), .. Describe(scene, plan)]);
        yield return new($"{Name}_plan", [new(Plan, "Plan", plan.Write())]) { IsShipped = false };
    }

    /// <summary>What the game has to know of the picture, with the shapes and sprites that this names.</summary>
    IEnumerable<BundleFile> Describe(Picture scene, HidingPlan plan)
    {
        AtlasMaker shapes = new(SKColorType.Alpha8),
            sprites = new();
        var places = plan.Spots.Select(spot => Place(spot, shapes)).ToArray();
        var moving = scene.Wanderers.Select(wanderer => Moving(scene, wanderer, shapes, sprites)).ToArray();
        var (shapesFile, shapeAreas) = shapes.Make($"{Key}/shapes", ImageFiles.Shapes);
        var (spriteFiles, spriteAreas) = moving.Length > 0 ? sprites.Make($"{Key}/sprites", ImageFiles.Exact) : ([], []);
        var picture = new PictureFile(
            Image,
            new(Stage.Width, Stage.Height),
            $"{Key}/shapes",
            [.. places.Select(make => make(shapeAreas))],
            moving.Length > 0 ? $"{Key}/sprites" : null,
            [.. moving.Select(make => make(shapeAreas, spriteAreas))]
        )
        {
            FullOf = [.. recipe.Place.FullOf.Union(RunningIn(scene))],
            Drawing = scene.ToString(),
        };
        return [new(Key, "Picture", DataFile.Write(picture)), .. shapesFile, .. spriteFiles];
    }

    /// <summary>Who is to find foxes will click the one that runs away.</summary>
    static IEnumerable<string> RunningIn(Picture scene) =>
        scene
            .Wanderers.SelectMany(wanderer => wanderer.Solids, (_, solid) => solid.Motif)
            .Where(motif => ItemKind.All.Any(kind => kind.Name == motif));

    public PictureFile ReadFile() => DataFile.Read<PictureFile>(Read(Key));

    /// <summary>For all who need the image or its hiding places.</summary>
    public OpenPicture Open() => _open.Enter(this);

    /// <summary>The image as the player gets it.</summary>
    internal SKBitmap ReadImage() => SKBitmap.Decode(Read(Image));

    /// <summary>All that is needed to hide things in it.</summary>
    internal HidingPlan ReadPlan(SKBitmap image) => HidingPlan.Read(Read(Plan), recipe.Place, recipe.Moment, image);

    /// <summary>What the game has to know of a spot, as soon as the places on the atlas are known.</summary>
    static Func<PixelRect[], HidingPlace> Place(HidingSpot spot, AtlasMaker shapes)
    {
        var cover = Cover(spot.Cover, shapes);
        var (foot, light) = (spot.Foot, spot.Light);
        return areas =>
            new(
                new((int)MathF.Round(foot.X), (int)MathF.Round(foot.Y)),
                $"#{light.Red:x2}{light.Green:x2}{light.Blue:x2}",
                // What stands further down in the picture stands in front; a cover comes right after its item.
                2 * Math.Max(1, (int)foot.Y),
                cover(areas),
                spot.Seat with
                {
                    Size = MathF.Round(spot.Seat.Size, 2),
                },
                spot.Cover == null ? null : Rect(spot.Seen),
                spot.HasFloor
            );
    }

    /// <summary>The numbers of those hiding places at which the game may put things while it runs.</summary>
    /// <param name="least">So many there must be, even if some things will then lie about or seem stuck to somebody.</param>
    public IReadOnlyList<int> SeatsIn(HidingPlan plan, Func<HidingSpot, bool> isInReach, int least, int most) =>
        [
            .. plan.Seats(
                    spot => isInReach(spot) && !recipe.IsRefused(spot),
                    spot => Chosen.Any(pin => pin.IsAt(spot)),
                    least,
                    most
                )
                .Select(spot => spot.Id),
        ];

    /// <summary>Which of the kinds could hardly be seen at some of these places, or look wrong there to somebody who has tried it.</summary>
    public static IReadOnlyDictionary<int, IReadOnlyList<string>> UnfitAt(
        PictureRecipe recipe,
        IEnumerable<int> seats,
        HidingPlan plan,
        IReadOnlyCollection<ItemKind> kinds,
        bool isGrey = false
    )
    {
        return seats
            .Select(seat => (Seat: seat, Misfits: MisfitsAt(plan.Spots[seat]).Intersect(kinds).ToArray()))
            .Where(pair => pair.Misfits.Length > 0)
            .ToDictionary(pair => pair.Seat, IReadOnlyList<string> (pair) => [.. pair.Misfits.Select(kind => kind.Name)]);

        IEnumerable<ItemKind> MisfitsAt(HidingSpot spot) =>
            plan.MisfitsAt(spot, isGrey).Union(recipe.Misfits.Where(pin => pin.IsAt(spot)).Select(pin => pin.Kind));
    }

    static PixelRect Rect(SKRectI area) => new(area.Left, area.Top, area.Width, area.Height);

    static Func<PixelRect[], PixelRect[], MovingPart> Moving(
        Picture scene,
        Wanderer wanderer,
        AtlasMaker shapes,
        AtlasMaker sprites
    )
    {
        var print = WandererPrint.Of(scene, wanderer);
        var corner = print.Corner;
        var end = corner + SKPointI.Round(wanderer.Offset);
        var cover = Cover(print.Cover, shapes);
        int sprite = sprites.Add(print.Image, WandererPrint.Draw(scene, wanderer, PictureTexture.Zoom));
        return (shapeAreas, spriteAreas) =>
            new(
                spriteAreas[sprite],
                new(corner.X, corner.Y),
                new(end.X, end.Y),
                MathF.Round(wanderer.Seconds, 1),
                wanderer.IsTimid,
                cover(shapeAreas)
            );
    }

    static Func<PixelRect[], CoverPart?> Cover(Cover? cover, AtlasMaker shapes)
    {
        if (cover == null)
            return _ => null;
        // The atlas takes the shape over, and the plan still needs its own.
        int shape = shapes.Add(cover.Shape.Copy());
        return areas => new CoverPart(areas[shape], new(cover.Left, cover.Top));
    }
}
