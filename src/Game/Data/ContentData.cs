using Code.Challenges;

namespace Code.Data;

/// <summary>The root of all content: the levels that there are.</summary>
public sealed class ContentData
{
    /// <summary>Those of the journey in its order, and then those of events.</summary>
    public List<LevelDescriptor> Levels { get; set; } = [];
    public List<DifferenceLevelDescriptor> DifferenceLevels { get; set; } = [];
    public List<DailyLevelDescriptor> DailyLevels { get; set; } = [];
    public List<ChallengeGroupLocalDescriptor> ChallengeGroups { get; set; } = [];
    public CollectionAssetProvider CollectionAssetProvider { get; set; } = new();
    public GenerateLevelAssetProvider.Settings GenerateLevelAssetProvider { get; set; } = new();

    /// <summary>Lets the content system load it from the content's root file.</summary>
    public static void AddLoader(ContentSystem content) =>
        content.AddLoader(
            "Content",
            static bag =>
            {
                var data = From(DataFile.Read<ContentFile>(bag.Bytes));
                data.GenerateLevelAssetProvider = MatchParts(bag);
                return data;
            }
        );

    public static ContentData From(ContentFile file) =>
        new()
        {
            Levels =
            [
                .. file.Levels.Select(Level),
                .. file.Events.Select(static entry => Level(entry) with { IsOfEvent = true }),
            ],
            DifferenceLevels = [.. file.Differences.Select(DifferenceLevelDescriptor.From)],
            DailyLevels = [.. file.DailyLevels.Select(DailyLevel)],
            ChallengeGroups = [.. file.ChallengeGroups.Select(ChallengeGroupLocalDescriptor.From)],
            CollectionAssetProvider = new() { Collections = [.. file.Collections.Select(key => new ContentReference(key))] },
        };

    /// <summary>Without them there are no matches, but all else can be played.</summary>
    static GenerateLevelAssetProvider.Settings MatchParts(ContentBag bag)
    {
        try
        {
            return bag.Load<GenerateLevelAssetProvider.Settings>(MatchFile.Key);
        }
        catch (Exception error)
        {
            Log.Error($"Nobody can play against others: {error.Message}");
            return new();
        }
    }

    static DailyLevelDescriptor DailyLevel(DailyLevelEntry entry) =>
        new()
        {
            UID = entry.ID,
            ID = entry.ID,
            Level = new(entry.Level),
            ItemName = entry.Kind,
            ItemSprite = new(entry.Sprite),
        };

    static LevelDescriptor Level(LevelEntry entry) =>
        new()
        {
            UID = entry.UID,
            ID = entry.ID,
            DisplayedName = entry.DisplayedName,
            Preview = new(entry.Preview),
            Ground = entry.Ground is { } ground ? new(ground) : null,
            Level = new(entry.Level),
            ItemsCount = entry.ItemsCount,
            Flag = new(entry.Flag),
            ColorSwapMul = MathF.Pow(entry.Brightness, -LevelDescriptor.GreyPower),
            Presets = [new() { Backgrounds = [.. entry.Backgrounds.Select(key => new ContentReference(key))] }],
        };
}
