namespace Roamly.Illustration.Tests;

public class RoofTests
{
    /// <summary>Whoever travels on has heard the joke already, on flat roofs and on pitched ones.</summary>
    [Fact]
    public void No_story_is_told_on_the_roofs_of_two_places()
    {
        var told =
            from place in Atlas.Places
            from moment in new[]
            {
                place.Best,
                new(2, Season.Summer, DayTime.Morning),
                new(11, Season.Winter, DayTime.Noon),
                new(16, Season.Summer, DayTime.Night),
            }
            from story in place.Picture(moment).RoofStories
            select (Story: story, Place: place.Name);

        var places = told.Distinct().ToLookup(one => one.Story, one => one.Place);

        Assert.True(places.Count > 30);
        Assert.All(["CatChoir", "Sweep", "Cuckoo", "Weathercock"], story => Assert.True(places.Contains(story), story));
        Assert.Empty(places.Where(one => one.Count() > 1).Select(one => $"{one.Key}: {string.Join(", ", one)}"));
    }
}
