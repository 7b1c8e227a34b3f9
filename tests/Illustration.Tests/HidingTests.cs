using SkiaSharp;

namespace Roamly.Illustration.Tests;

public class HidingTests
{
    [Fact]
    public void Every_place_and_collection_names_known_kinds()
    {
        foreach (var place in Atlas.Places)
        {
            Assert.NotEmpty(place.FullOf);
            Assert.All(place.FullOf, name => ItemKind.Named(name));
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
        Assert.All(plan.Spots.Where(spot => spot.Holder == Holder.Window), Stands_behind_the_sill);
        Follows(plan.Items);
        Follows(plan.Deal(new([.. Collections.Toys.Kinds.Take(12)], Each: 5, Difficulty: 1, Seed: 4)));

        var seats = plan.Seats(_ => true, _ => false, least: 60, most: 120);
        Assert.InRange(seats.Count, 60, 120);
        Assert.All(seats, seat => Assert.DoesNotContain(seats, other => seat != other && IsBeside(seat, other)));
        // Nothing that is dealt there stands about in the open, and nearly everything is held or half hidden.
        Assert.DoesNotContain(seats, seat => seat is { Holder: Holder.None, Surface: Surface.Ground, Shown: > .94f });
        Assert.InRange(seats.Count(seat => HiddenItem.IsFreeAt(seat, seat.Shown)), 0, 12);

        var search = new Search([.. Collections.Travel.Kinds.Take(6)], Each: 5, Difficulty: .5f);
        Chosen_points_have_their_say(plan, search);
        var part = SKRectI.Create(1536, 1152, 2560, 1920);
        var ten = plan.Deal(new([ItemKind.Named("Teddy")], Each: 10, Difficulty: .5f) { Part = part });
        Assert.Equal(10, ten.Count(item => ((SKRect)part).Contains(item.Box)));

        var again = HidingPlan.For(picture, whole);
        Assert.Equal(plan.Items.Select(Where), again.Items.Select(Where));
        Assert.Equal(plan.FreeSpots.Select(spot => spot.Foot), again.FreeSpots.Select(spot => spot.Foot));
    }

    static bool IsBeside(HidingSpot one, HidingSpot other) => SKPoint.Distance(one.Foot, other.Foot) < 50;

    static void Stands_behind_the_sill(HidingSpot spot)
    {
        var foot = SKPointI.Round(spot.Foot);
        var cover = Assert.IsType<Cover>(spot.Cover);
        Assert.Equal(byte.MaxValue, cover.Shape.GetPixel(foot.X - cover.Left, foot.Y - cover.Top).Alpha);
    }

    static void Chosen_points_have_their_say(HidingPlan plan, Search search)
    {
        var dealt = plan.Deal(search);
        var refused = dealt[8];
        SKPointI point = SKPointI.Round(refused.Spot.Foot);
        var better = plan.Deal(search with { Forbidden = [new(refused.Kind, point)] });
        Assert.DoesNotContain(Where(refused), better.Select(Where));
        // All else stays, but for a few things that make up for it, so that the level is as hard as before.
        Assert.InRange(dealt.Zip(better).Count(pair => Where(pair.First) != Where(pair.Second)), 1, 3);

        Pin pin = new(refused.Kind, point);
        var items = plan.Deal(search with { Pins = [pin], Seed = 3 });
        Assert.Contains(items, item => item.Kind == refused.Kind && item.Spot == refused.Spot);
        Assert.Equal(dealt.CountBy(item => item.Kind), items.CountBy(item => item.Kind));
        // What stands on a crate was put there by somebody, and casts a shadow on it.
        var crate = plan.Spots.First(spot => spot.Holder == Holder.Top && spot.Visible > .95f);
        Assert.DoesNotContain(dealt, item => item.Spot.Holder == Holder.Top);
        var onCrate = plan.Deal(search with { Pins = [new(refused.Kind, SKPointI.Round(crate.Foot))] });
        var set = Assert.Single(onCrate, item => item.Spot == crate);
        using var sprite = set.Draw(new Theme());
        using var shadow = set.DrawShadow(sprite, new Theme());
        Assert.NotNull(shadow);
        // Somebody lifts it from there.
        var lifted = new Pin(refused.Kind, SKPointI.Round(crate.Foot))
        {
            Nudge = new(Right: 12, Down: -8, Turn: 20, IsHeld: true),
        };
        var held = Assert.Single(plan.Deal(search with { Pins = [lifted] }), item => item.Spot.Id == crate.Id);
        Assert.Equal((crate.Foot + new SKPoint(12, -8), 20), (held.Spot.Foot, MathF.Abs(held.Tilt - set.Tilt)));
        Assert.Null(held.DrawShadow(sprite, new Theme()));

        Pin[] nowhere = [new(refused.Kind, default), new(refused.Kind, new(1, 1))];
        var wrong = Assert.Throws<AggregateException>(() => plan.Deal(search with { Pins = nowhere }));
        Assert.Equal(nowhere, wrong.InnerExceptions.Cast<HidingException>().Select(fault => fault.Pin));
        Assert.Contains("no hiding place", wrong.Message);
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
