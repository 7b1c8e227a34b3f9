namespace Code.Data.Tests;

public sealed class ContentDataTests
{
    [Fact]
    public void A_level_knows_all_content_that_it_needs_in_a_quality()
    {
        var entry = new LevelEntry(
            "it_harbour/2",
            "it_harbour",
            "it_harbour",
            "preview",
            "level",
            30,
            "flags/IT",
            ["a", "", "b"]
        );
        var level = ContentData.From(new([entry], [])).Levels.Single();

        Assert.Equal("county_it", level.GetCountryName());
        Assert.Equal(["level", "preview", "a", "b"], Keys(level, LevelQuality.Default));
        Assert.Equal(["level", "preview"], Keys(level, LevelQuality.High));

        level.Presets =
        [
            .. level.Presets,
            new() { Quality = LevelQuality.High, Backgrounds = [new("c")] },
            new() { Backgrounds = [new("d")] },
        ];
        level.Ground = new("ground");
        Assert.Equal(["level", "preview", "ground", "a", "b", "d"], Keys(level, LevelQuality.Default));
        Assert.Equal(["level", "preview", "ground", "c"], Keys(level, LevelQuality.High));
    }

    static IEnumerable<string> Keys(LevelDescriptor level, LevelQuality quality) =>
        level.GetContentReferences(quality).Select(reference => reference.Key);
}
