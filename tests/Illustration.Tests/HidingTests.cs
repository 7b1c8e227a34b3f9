using SkiaSharp;

namespace Roamly.Illustration.Tests;

public class HidingTests
{
    [Fact]
    public void Every_place_and_collection_names_known_kinds()
    {
        foreach (var place in Atlas.Places)
        {
            Assert.True(place.Items.Length >= 12, place.Name);
            Assert.All(place.Items, name => ItemKind.Named(name));
            Assert.Distinct(place.Items);
        }
        foreach (var collection in Collections.All)
        {
            Assert.Equal(30, collection.Kinds.Count);
            Assert.Distinct(collection.Kinds);
        }
    }

    /// <summary>At night in the snow, where roofs are of no use, there is the least room.</summary>
    [Fact]
    public void A_plan_keeps_the_rules_of_hiding()
    {
        var picture = Atlas.Named("winter").Picture();
        using var whole = picture.Draw();
        var plan = HidingPlan.For(picture, whole);

        Assert.Equal(60, plan.Items.Count);
        Assert.All(plan.Items.CountBy(item => item.Kind), kind => Assert.Equal(5, kind.Value));
        Assert.True(plan.FreeSpots.Count >= 60, $"{plan.FreeSpots.Count} free spots");
        Follows(plan.Items);
        Follows(plan.Deal(Collections.Toys.Kinds.Take(12), each: 5, difficulty: 1, seed: 4));

        var again = HidingPlan.For(picture, whole);
        Assert.Equal(plan.Items.Select(Where), again.Items.Select(Where));
        Assert.Equal(plan.FreeSpots.Select(spot => spot.Foot), again.FreeSpots.Select(spot => spot.Foot));
    }

    static (string, SKPoint, float, float, bool) Where(HiddenItem item) =>
        (item.Kind.Name, item.Spot.Foot, item.Size, item.Tilt, item.Mirrored);

    static void Follows(IReadOnlyList<HiddenItem> items)
    {
        var picture = SKRect.Create(Stage.Width, Stage.Height);
        for (int i = 0; i < items.Count; i++)
        {
            var item = items[i];
            Assert.InRange(item.Visible, .58f, 1);
            Assert.True(picture.Contains(item.Box), $"{item.Kind.Name} sticks out of the picture: {item.Box}");
            Assert.All(items.Skip(i + 1), other => Assert.False(item.Box.IntersectsWith(other.Box), $"{item} covers {other}"));
        }
    }
}
