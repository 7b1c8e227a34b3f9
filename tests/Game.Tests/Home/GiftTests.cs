using Roamly.Engine;

namespace Code.Tests;

/// <summary>What waits for the player at home, day by day.</summary>
public sealed class GiftTests : IDisposable
{
    static readonly DateTime FirstDay = new(2026, 6, 1, 9, 0, 0);

    readonly string _folder = Directory.CreateTempSubdirectory("gifts").FullName;
    PlayedGame _game;

    public GiftTests()
    {
        _game = new(_folder, clock: FirstDay);
        Travel(2);
    }

    public void Dispose()
    {
        _game.Dispose();
        Directory.Delete(_folder, recursive: true);
    }

    IReadOnlyConsumables Stock => _game.Get<IReadOnlyConsumables>();

    int Coins => Stock.GetHintCount(HintType.Coin);

    int Owned => Enum.GetValues<HintType>().Sum(kind => Stock.GetHintCount(kind));

    /// <summary>As if so many places had been won.</summary>
    void Travel(int won)
    {
        var progress = _game.Get<IProgress>();
        progress.SetIter(won);
        progress.SaveProgress();
    }

    /// <summary>Another start, on a later day.</summary>
    void Come(int day)
    {
        _game.Host.Run(120);
        _game.Dispose();
        _game = new(_folder, clock: FirstDay.AddDays(day));
        _game.Host.Run(120);
    }

    DailyRewardFacade Gifts => _game.Find<DailyRewardFacade>()!;

    string States => string.Concat(Gifts.Elements.Select(cell => cell.GetCurrentState().ToString()[0]));

    void Close()
    {
        Gifts.PopUp.Window.Close!.Click();
        _game.Host.Run(60);
    }

    [Fact]
    public void Each_day_brings_a_gift_and_missed_ones_can_still_be_had()
    {
        Come(day: 2);
        Assert.Equal("NNSLLLL", States);
        int before = Coins;
        Gifts.Claim.Click();
        Gifts.Claim.Click();
        Assert.Equal((before + 25, "SNCLLLL", "Claim"), (Coins, States, Gifts.Claim.Object.Get<ButtonLook>()!.Label!.Text));
        Gifts.Elements[1].Button.Click();
        Gifts.Elements[0].Button.Click();
        _game.Host.Run(60);
        Gifts.Claim.Click();
        Assert.Equal((before + 40, "CSCLLLL"), (Coins, States));
        _game.Host.Run(60);
        Gifts.Claim.Click();
        // The first gift of the long track is due on the third day.
        Assert.Equal("True False False", string.Join(' ', Gifts.Gifts.Select(gift => gift.Notify.IsActive)));
        int magnifiers = Stock.GetHintCount(HintType.Magnifier);
        _game.Host.Run(60);
        Gifts.Claim.Click();
        Gifts.Gifts[0].Button.Click();
        Assert.Equal(
            (magnifiers + 2, "Done"),
            (Stock.GetHintCount(HintType.Magnifier), Gifts.Claim.Object.Get<ButtonLook>()!.Label!.Text)
        );

        Come(day: 8);
        Assert.Equal(("NSLLLLL", before + 40), (States, Coins));
        Come(day: -3);
        Assert.Equal("CCCLLLL", States);
    }

    [Fact]
    public void One_window_opens_a_visit_first_the_gifts_then_the_wheel()
    {
        Come(day: 1);
        Assert.NotNull(_game.Find<DailyRewardFacade>());
        Close();
        Assert.Null(_game.Find<SpinFacade>());
        Come(day: 1);
        var wheel = _game.Find<SpinFacade>()!;
        int before = Owned;
        wheel.Spin.Click();
        wheel.Spin.Click();
        // Whoever ends the game now has the prize, and nobody gets it twice.
        int after = Owned;
        _game.Host.RunUntil(() => _game.Find<SpinRewardGiverFacade>() != null);
        var prize = _game.Find<SpinRewardGiverFacade>()!;
        Assert.False(wheel.Exists());
        Assert.Equal(before + int.Parse(prize.Count.Text), after);
        prize.Collect.Click();
        prize.Collect.Click();
        Assert.Equal(before + int.Parse(prize.Count.Text), Owned);
        _game.Host.Run(60);
        Come(day: 1);
        Assert.True(
            _game.Find<SpinFacade>() == null && _game.Find<DailyRewardFacade>() == null,
            "a third window on the same day"
        );
    }

    [Fact]
    public void Gifts_that_were_closed_come_back_on_the_last_day_of_a_week()
    {
        Come(day: 6);
        Close();
        Come(day: 6);
        Assert.Equal("NNNNNNS", States);
        Gifts.Claim.Click();
        Close();
        Come(day: 6);
        Assert.NotNull(_game.Find<SpinFacade>());
    }

    /// <summary>A wheel without prizes would never let the player go.</summary>
    [Fact]
    public void Nothing_opens_that_has_nothing_to_give()
    {
        string file = $"{_folder}/nothing.json";
        File.WriteAllText(file, """{"reward_offer_list":{}}""");
        _game.Host.Run(120);
        _game.Dispose();
        _game = new(_folder, clock: FirstDay.AddDays(1), arguments: $"config={file}");
        _game.Host.Run(120);
        Assert.Null(_game.Find<DailyRewardFacade>());
        Assert.Null(_game.Find<SpinFacade>());
    }

    [Fact]
    public void The_wheel_stops_at_what_it_gives()
    {
        Come(day: 1);
        Close();
        Come(day: 1);
        var wheel = _game.Find<SpinFacade>()!;
        wheel.Spin.Click();
        string shown = "";
        for (; _game.Find<SpinRewardGiverFacade>() == null; _game.Host.Run())
            shown = wheel.SpinRewardFacade.MaxBy(sector => sector.Item.Transform.Position.Y)!.Count.Text;
        Assert.Equal(shown, _game.Find<SpinRewardGiverFacade>()!.Count.Text);
    }

    [Fact]
    public void Whoever_closes_the_turning_wheel_has_its_prize_at_once()
    {
        Come(day: 1);
        Close();
        Come(day: 1);
        var wheel = _game.Find<SpinFacade>()!;
        int before = Owned;
        wheel.Spin.Click();
        _game.Host.Run(30);
        wheel.Close.Click();
        _game.Host.Run();
        var prize = _game.Find<SpinRewardGiverFacade>();
        Assert.True(prize != null && !wheel.Exists(), "the wheel is closed and nothing won");
        _game.Host.Run(360);
        Assert.Equal(before + int.Parse(prize.Count.Text), Owned);
    }
}
