using Roamly.Engine;

namespace Code.Data.Tests;

public sealed class ConsumablesTests : IDisposable
{
    readonly HeadlessHost _host = new();
    readonly Prefs _prefs;

    public ConsumablesTests() => _prefs = new(new());

    public void Dispose() => _host.Dispose();

    [Fact]
    public void Stock_is_counted_told_and_saved_with_every_change()
    {
        var stock = new Consumables(_prefs);
        var changes = new List<(HintType, int, int)>();
        stock.OnHintCountChanged += (type, count, before) => changes.Add((type, count, before));

        stock.AddHints(HintType.Magnifier, 0, HintPrice.Free);
        stock.AddHints(HintType.Magnifier, 3, HintPrice.Free);
        Assert.False(stock.TryConsumeHint(HintType.Magnifier, 4, out var price));
        Assert.Equal(HintPrice.None, price);
        Assert.False(stock.TryConsumeHint(HintType.Magnet, out _));
        Assert.True(stock.TryConsumeHint(HintType.Magnifier, 3, out _));
        Assert.Equal([(HintType.Magnifier, 3, 0), (HintType.Magnifier, 0, 3)], changes);

        stock.AddHints(HintType.Coin, 7, HintPrice.None);
        Assert.Equal(7, new Consumables(_prefs).GetHintCount(HintType.Coin));
    }

    [Fact]
    public void The_richest_player_owes_nothing()
    {
        var stock = new Consumables(_prefs);
        stock.AddHints(HintType.Coin, int.MaxValue - 1, HintPrice.Free);
        stock.AddHints(HintType.Coin, 25, HintPrice.Free);
        Assert.Equal(int.MaxValue, new Consumables(_prefs).GetHintCount(HintType.Coin));
    }

    [Fact]
    public void Gifts_are_used_before_what_was_earned()
    {
        var stock = new Consumables(_prefs);
        foreach (var source in new[] { HintPrice.Coins, HintPrice.Ad, HintPrice.Paid, HintPrice.Free, HintPrice.None })
            stock.AddHints(HintType.Magnet, 1, source);

        var used = new List<HintPrice>();
        while (stock.TryConsumeHint(HintType.Magnet, out var price))
            used.Add(price);

        Assert.Equal([HintPrice.Free, HintPrice.Paid, HintPrice.Ad, HintPrice.Coins, HintPrice.Ad], used);
    }

    [Theory]
    [InlineData("""{"_hintsCount":{"Magnifier":5}}""", 5, 0)]
    [InlineData("""{"_hintsCount":{"1":{"Count":2,"Free":1,"Paid":0,"Ad":1,"Coin":0}}}""", 2, 1)]
    [InlineData("""{"Version":1,"Hints":{"Magnifier":{"Count":4,"Free":4}}}""", 4, 4)]
    [InlineData("""{"Version":1,"Hints":{"Magnifier":null}}""", 0, 0)]
    [InlineData("""{"Version":"?","Hints":{"Magnifier":{"Count":4,"Free":4}}}""", 4, 4)]
    [InlineData("null", 0, 0)]
    [InlineData("""{"Version":1,"Hints":{"Magnifier":{"Count":-4,"Free":-1}}}""", 0, 0)]
    [InlineData("""{"Version":1,"Hints":{"Coin":"x","Pear":1,"Magnifier":{"Count":4,"Free":4,"Ad":"?"}}}""", 4, 4)]
    [InlineData("""{"_hintsCount":{"Magnifier":"many"}}""", 0, 0)]
    [InlineData("{\"Vers", 0, 0)]
    [InlineData("7", 0, 0)]
    public void Stock_of_old_releases_counts_and_damaged_stock_is_kept_aside(string saved, int count, int free)
    {
        _prefs.SetConsumables(saved);
        var stock = new Consumables(_prefs);
        Assert.Equal(count, stock.GetHintCount(HintType.Magnifier));

        stock.AddHints(HintType.Magnifier, 1, HintPrice.Ad);
        Assert.Contains($"\"Magnifier\":{{\"Count\":{count + 1},\"Free\":{free},", _prefs.GetConsumables());
        if (saved is "7" or "{\"Vers" || saved.Contains("many") || saved.Contains('?'))
            Assert.Equal(saved, _host.App.Store.GetText("consumables_damaged"));
    }
}
