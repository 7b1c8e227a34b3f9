using System.Text.Json;

namespace Roamly.Engine.Tests;

public class JsonTests
{
    enum Kind
    {
        Small = 1,
        Large = 2,
    }

    class Place
    {
        public string Name = "Harbour";
    }

    class Town : Place
    {
        public bool Open { get; set; }
        public List<string> Found = ["bell"];
        public Dictionary<Kind, int> Stock = [];
        public IReadOnlyDictionary<int, float> Times = new Dictionary<int, float>();
        public Kind[] Kinds = [];
        public DateTime At;
        public double? Maybe;
        public Place? Next;

        [Saved]
        int _visits = 3;

        int _mood = 4;

        public int Visits => _visits + _mood;
    }

    [Fact]
    public void A_record_is_written_in_the_order_of_its_members_and_comes_back_the_same()
    {
        var town = new Town
        {
            Name = "Café \"×\"",
            Open = true,
            Stock = { [Kind.Large] = 5, [Kind.Small] = 1 },
            Times = new Dictionary<int, float> { [12] = .5f },
            Kinds = [Kind.Large],
            At = new(2026, 3, 1, 18, 30, 0),
            Maybe = .25,
            Next = new(),
        };
        const string Text =
            "{\"Name\":\"Café \\\"×\\\"\",\"Open\":true,\"Found\":[\"bell\"],\"Stock\":{\"Large\":5,\"Small\":1},\"Times\":{\"12\":0.5},"
            + "\"Kinds\":[2],\"At\":\"2026-03-01T18:30:00\",\"Maybe\":0.25,\"Next\":{\"Name\":\"Harbour\"},"
            + "\"_visits\":3}";

        Assert.Equal(Text, Json.Write(town));
        Assert.Equal(Text, Json.Write(Json.Read<Town>(Text)));
    }

    [Fact]
    public void What_is_written_follows_the_value_not_its_declaration() =>
        Assert.Equal("[{\"Name\":\"Harbour\"},1.5,0]", Json.Write(new object[] { new Place(), 1.5f, double.NaN }));

    [Fact]
    public void Reading_is_lenient_where_nothing_can_be_misunderstood()
    {
        var town = Json.Read<Town>(
            """
            {
                "Unknown": {}, "Found": null, "Open": 1, "Kinds": ["Small", "2", 1], "Stock": {"2": 7},
                "Name": {"nested": [1, 2]}, // a record where its text is expected
            }
            """
        )!;

        Assert.Equal(["bell"], town.Found);
        Assert.True(town.Open);
        Assert.Equal([Kind.Small, Kind.Large, Kind.Small], town.Kinds);
        Assert.Equal(7, town.Stock[Kind.Large]);
        Assert.Equal("""{"nested": [1, 2]}""", town.Name);
        Assert.Null(Json.Read<Town>(""));
        Assert.Null(Json.Read<Town>("null"));
    }

    [Fact]
    public void Filling_a_record_leaves_what_the_text_does_not_name()
    {
        var town = new Town { Open = true, Found = ["boat"] };

        Json.Fill(town, """{"Open":false,"_visits":9}""");

        Assert.Equal((false, "boat", 13), (town.Open, town.Found[0], town.Visits));
    }

    [Fact]
    public void A_damaged_record_keeps_all_that_is_whole()
    {
        var lost = new List<string>();
        var town = Json.Read<Town>(
            """{"Name":5,"Open":true,"Kinds":[1,"Huge",2],"Times":{"1":0.5,"soon":1,"2":"x"},"Stock":7,"Next":{"Name":{}}}""",
            lost.Add
        )!;

        Assert.Equal(("Harbour", true, .5f, 1), (town.Name, town.Open, town.Times[1], town.Times.Count));
        Assert.Equal([Kind.Small, Kind.Large], town.Kinds);
        Assert.Empty(town.Stock);
        Assert.NotNull(town.Next);
        Assert.Equal(5, lost.Count);
        Assert.Contains("'Name' is 5 where a text is expected.", lost);
    }

    [Theory]
    [InlineData("""{"Times":{"1":"soon"}}""", "'Times.1' is \"soon\" where a number is expected.")]
    [InlineData("""{"Kinds":["Small","Huge"]}""", "'Kinds[1]' is 'Huge', which is no Kind.")]
    [InlineData("""{"Next":{"Name":5}}""", "'Next.Name' is 5 where a text is expected.")]
    [InlineData("[]", "The JSON is [] where a record is expected.")]
    [InlineData("{\"Name\":", null)]
    public void What_does_not_fit_is_named_with_its_place(string text, string? problem)
    {
        var error = Assert.ThrowsAny<JsonException>(() => Json.Read<Town>(text));
        Assert.Equal(problem ?? error.Message, error.Message);
    }
}
