using Roamly.Illustration;

namespace Roamly.ContentBuilder.Tests;

public sealed class RecipeTests
{
    const string Good = """
        # A comment
        picture: harbour
        kinds: Robot Owl
          Penguin
        each: 5
        difficulty: 0.4
        photo: 100 200 1900
        pinned:
          Owl 2040 1310 The owl has the best seat.
          Owl 930 1200 [moved 12 -8, turned 90, sized 0.8, in front] Its sister hangs from the lamp.
        """;

    static readonly IReadOnlyList<PictureRecipe> Pictures = PictureRecipe.ReadAll(new("pictures.txt", "harbour: harbour"));

    [Fact]
    public void A_recipe_says_what_a_level_is()
    {
        var level = LevelRecipe.Read(new Recipe("content/levels/it_harbour.txt", Good), Pictures);
        Assert.Equal(("it_harbour", "harbour", 5, .4f), (level.ID, level.Picture.Name, level.Each, level.Difficulty));
        Assert.Equal(["Robot", "Owl", "Penguin"], level.Kinds.Select(kind => kind.Name));
        Assert.Equal(
            ("Owl", 2040, 1310),
            (level.Pinned[0].Pin.Kind.Name, level.Pinned[0].Pin.Point.X, level.Pinned[0].Pin.Point.Y)
        );
        Assert.Equal(
            [Nudge.None, new(Right: 12, Down: -8, Turn: 90, Size: .8f, IsInFront: true)],
            level.Pinned.Select(chosen => chosen.Pin.Nudge)
        );
    }

    [Theory]
    [InlineData("picture: harbour", "picture: harbor", 2, "Did you mean 'harbour'?")]
    [InlineData("Robot Owl", "Robot Owll", 3, "Did you mean 'Owl'?")]
    [InlineData("Robot Owl", "Robot Robot", 3, "'Robot' is listed twice")]
    [InlineData("Robot Owl", "Owl Umbrella", 3, "the place is full of them")]
    [InlineData("Owl 2040 1310", "Owl 2040", 9, "a point of the picture and a sentence")]
    [InlineData("Owl 2040 1310", "Teddy 2040 1310", 9, "Here nothing is called 'Teddy'")]
    [InlineData("moved 12", "moved 120", 10, "is none of 'moved 12 -8', up to 100 pixels")]
    [InlineData("turned 90", "turn 90", 10, "is none of")]
    [InlineData("each: 5", "each: 9", 5, "'9' is no number from 1 to 5")]
    [InlineData("each: 5", "each 5", 5, "no line of the form 'name: value'")]
    [InlineData("each: 5", "picture: winter", 5, "'picture' already stands in line 2")]
    [InlineData("difficulty", "dificulty", 1, "There is no line 'difficulty: ...'")]
    [InlineData("100 200 1900", "100 200", 7, "'photo' needs 3 numbers, not 2")]
    [InlineData("100 200 1900", "100 1500 1900", 7, "reaches beyond the picture")]
    [InlineData("each: 5", "each: 5\npert: middle", 6, "Did you mean 'part'?")]
    [InlineData("each: 5", "each: 5\npart: midle", 6, "Did you mean 'middle'?")]
    [InlineData("each: 5", "each: 5\npart: 1600 0", 6, "its corner lies at 1536 1152 at most")]
    public void A_fault_is_named_with_its_line_and_what_would_be_right(string right, string wrong, int line, string complaint)
    {
        var error = Assert.Throws<ContentError>(() => LevelRecipe.Read(new("level.txt", Good.Replace(right, wrong)), Pictures));
        Assert.StartsWith($"level.txt({line}): error: ", error.Message);
        Assert.Contains(complaint, error.Message);
    }

    [Fact]
    public void A_level_of_one_line_may_choose_and_refuse_places_below_it()
    {
        const string line =
            "day: harbour upper_left 0.2 Owl\n  pinned Owl 2040 1310 The best seat.\n  forbidden Owl 930 1200 A hat.";
        var level = Assert.Single(SmallLevels.Read(new("daily.txt", line), Pictures, each: 10));
        Assert.Equal(new(2040, 1310), Assert.Single(level.Pinned).Pin.Point);
        Assert.Equal("A hat.", Assert.Single(level.Forbidden).Reason);

        Recipe wrong = new("daily.txt", line.Replace("forbidden", "forbiden"));
        var error = Assert.Throws<ContentError>(() => SmallLevels.Read(wrong, Pictures, each: 10));
        Assert.StartsWith("daily.txt(3): error: Below a level stands 'pinned' or 'forbidden'", error.Message);
    }

    /// <summary>The calendar comes back to a part of a place at another hour, in which a point may lie some pixels aside.</summary>
    [Theory]
    [InlineData("700 500", "900 900", "evening lower_left", 0)]
    [InlineData("505 490", "880 920", "evening lower_left", 1)]
    [InlineData("505 490", "880 920", "evening lower_right", 0)]
    public void A_day_hides_little_where_the_last_one_did(string second, string third, string where, int complaints)
    {
        var pictures = PictureRecipe.ReadAll(new("pictures.txt", "harbour: harbour\nevening: harbour 3 autumn evening"));
        string days = $"""
            one: harbour lower_left 0.2 Owl
              pinned Owl 100 1800 First.
              pinned Owl 500 490 Second.
              pinned Owl 890 915 Third.
            two: harbour upper_left 0.2 Robot
            three: {where} 0.2 Teddy
              pinned Teddy 100 1800 First.
              pinned Teddy {second} Second.
              pinned Teddy {third} Third.
            """;
        var found = DailyRepeats.Find(SmallLevels.ReadDaily(new("daily.txt", days), pictures)).ToArray();
        Assert.Equal(complaints, found.Length);
        Assert.All(
            found,
            repeat => Assert.StartsWith("daily.txt(6): error: three hides 3 things where one did", repeat.Complaint.Message)
        );
    }

    [Fact]
    public void A_match_has_nothing_of_which_one_of_its_places_is_full()
    {
        var halves = Pictures.Select(picture => new HalfRecipe(picture, "summer", new(0, 0))).ToArray();
        Recipe Packs(string kinds) => new("packs.txt", $"first: Owl Robot Pumpkin Anvil\nsecond: {kinds}");
        Assert.Equal(2, PackRecipe.ReadAll(Packs("Frog Bat Rooster Axolotl"), halves).Count);
        var error = Assert.Throws<ContentError>(() => PackRecipe.ReadAll(Packs("Frog Bat Cat Axolotl"), halves));
        Assert.StartsWith("packs.txt(2): error: 'Cat' can't be searched in matches: harbour is full of them", error.Message);
    }

    [Theory]
    [InlineData("harbor", "Did you mean 'harbour'?")]
    [InlineData("harbour 3", "'harbour 3 autumn evening cloudy'")]
    [InlineData("harbour 3 autum evening", "Did you mean 'autumn'?")]
    public void A_picture_that_nobody_can_draw_is_refused(string line, string complaint)
    {
        var list = new Recipe("pictures.txt", $"home: harbour\nother: {line}");
        var error = Assert.Throws<ContentError>(() => PictureRecipe.ReadAll(list));
        Assert.StartsWith("pictures.txt(2): error: ", error.Message);
        Assert.Contains(complaint, error.Message);
    }

    [Theory]
    [InlineData("harbour:\n  640 2310 It sticks to a back.\n  Owl 99 100 Here it looks like a hat.", null)]
    [InlineData("harbour:\n  640 2310", "line 2")]
    [InlineData("harbour:\n  Owl 640 2310", "line 2")]
    [InlineData("harbour:\n  Owll 640 2310 It sticks.", "line 2")]
    [InlineData("habour:\n  640 2310 It sticks.", "habour")]
    public void Refused_places_are_points_of_a_picture_with_a_reason(string refused, string? fault)
    {
        IReadOnlyList<PictureRecipe> Read() =>
            PictureRecipe.ReadAll(new("pictures.txt", "harbour: harbour"), new("refused.txt", refused));
        if (fault == null)
        {
            Assert.Equal([new(640, 2310)], Read()[0].Refused);
            Assert.Equal([new(ItemKind.Named("Owl"), new(99, 100))], Read()[0].Misfits);
        }
        else
            Assert.Contains(fault.Replace("line 2", "refused.txt(2)"), Assert.Throws<ContentError>(Read).Message);
    }

    [Fact]
    public void A_language_may_lack_texts_but_not_invent_them()
    {
        Recipe english = new("en.txt", "won: You found {0} things\nlost: Try again"),
            german = new("de.txt", "won: {0} Dinge gefunden");
        var tables = new TextTables([german, english]);
        Assert.Equal(["en", "de"], tables.Languages.Select(language => language.Name));
        Assert.Equal(["lost"], tables.MissingIn(german));
        Assert.Contains("'gone: ...' to en.txt", Assert.Throws<ContentError>(() => tables.Demand("gone", "a.cs", 3)).Message);
        foreach (string wrong in new[] { "won: {1} Dinge gefunden", "won: {0} Dinge\nwonn: {0} Dinge" })
            Assert.StartsWith(
                "de.txt(",
                Assert.Throws<ContentError>(() => new TextTables([english, new("de.txt", wrong)])).Message
            );
    }
}
