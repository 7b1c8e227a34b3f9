using Roamly.Game.Content.Files;
using Roamly.Illustration;

namespace Roamly.ContentBuilder;

/// <summary>What is authored of a level: its picture, what is hidden there, how hard it is, and what its photo shows.</summary>
public sealed record LevelRecipe(
    string ID,
    PictureRecipe Picture,
    PixelRect Part,
    IReadOnlyList<ItemKind> Kinds,
    int Each,
    float Difficulty
)
{
    /// <summary>So many times the journey comes to a place before the game deals all things itself.</summary>
    const int Visits = 3;

    /// <summary>
    /// Left, top and width of the part of the picture that its photo shows. A level without one is no place of the journey.
    /// </summary>
    public (float Left, float Top, float Width)? Photo { get; init; }

    public required string File { get; init; }

    /// <summary>Where it begins in its file, and what stands there if it is one line of many.</summary>
    public int Line { get; init; } = 1;
    public string Text { get; init; } = "";

    /// <summary>What becomes of things that are found.</summary>
    public FoundThings Found { get; init; }

    /// <summary>Whether the game never deals anything else into it, and so needs no free places.</summary>
    public bool IsFixed { get; init; }

    /// <summary>The one that holds all of its kinds, if it does not bring them itself.</summary>
    public Collection? Collection { get; init; }

    /// <summary>What people chose by eye, and what they refused.</summary>
    public IReadOnlyList<ChosenPoint> Pinned { get; init; } = [];
    public IReadOnlyList<ChosenPoint> Forbidden { get; init; } = [];

    /// <summary>What lies at a place chosen by eye when the place is played again.</summary>
    public IReadOnlyList<ChosenPoint> Later { get; init; } = [];

    /// <summary>The same for each of the visits in which everything is there twice.</summary>
    public IReadOnlyList<IReadOnlyList<ChosenPoint>> Pairs { get; init; } = [];

    /// <summary>
    /// Another level of the same picture. Its hiding places stay empty here, so that nobody knows them already.
    /// </summary>
    public string? Beside { get; init; }

    /// <summary>What was chosen by eye in those levels that lie beside this one. It leaves these places to them.</summary>
    public IReadOnlyList<Pin> Reserved { get; init; } = [];

    /// <summary>Whether the journey shows it only without colours.</summary>
    public bool IsGrey { get; init; }

    /// <summary>
    /// Under which identifier a finished place of the journey offers it as another form of itself: a theme and the place.
    /// </summary>
    public string? Form { get; init; }

    public static LevelRecipe Read(Recipe recipe, IEnumerable<PictureRecipe> pictures)
    {
        var picture = recipe.OneOf("picture", recipe.Text("picture"), pictures, picture => picture.Name);
        var kinds = KindList.Read(recipe, "kinds", picture.Place);
        var photo = ReadPhoto(recipe);
        var level = new LevelRecipe(
            recipe.Name,
            picture,
            PictureParts.Read(recipe),
            kinds,
            (int)recipe.Number("each", 1, 5),
            recipe.Number("difficulty", 0, 1)
        )
        {
            Photo = photo,
            IsFixed = photo == null,
            File = recipe.File,
            Pinned = ChosenPoint.Read(recipe, "pinned", kinds),
            Forbidden = ChosenPoint.Read(recipe, "forbidden", kinds),
            Later = ChosenPoint.Read(recipe, "later", Collections.Kinds),
            Pairs =
            [
                .. Enumerable.Range(1, Visits).Select(visit => ChosenPoint.Read(recipe, $"pairs {visit}", Collections.Kinds)),
            ],
            Beside = recipe.Has("beside") ? recipe.Text("beside") : null,
            Form = recipe.Has("form") ? recipe.Text("form") : null,
        };
        recipe.Done();
        return level;
    }

    static (float Left, float Top, float Width)? ReadPhoto(Recipe recipe)
    {
        if (!recipe.Has("photo"))
            return null;
        var photo = recipe.Numbers("photo", 3, 0, 4096);
        return photo[0] + photo[2] > 4096 || photo[1] + photo[2] * LevelJob.PhotoHeight / LevelJob.PhotoWidth > 3072
            ? throw recipe.Wrong("photo", "The photo (left, top, width) reaches beyond the picture, which is 4096 x 3072.")
            : (photo[0], photo[1], photo[2]);
    }
}
