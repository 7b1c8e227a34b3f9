namespace Code.Data.Tests;

public sealed class PlayerSetuperTests
{
    [Fact]
    public void A_new_player_is_welcomed_once()
    {
        using var journey = new Journey("a b");
        var tracked = new List<string>();
        PelloqManager.Instance.Tracking.Sink = tracked.Add;
        var stock = new Consumables(journey.Prefs);
        var setuper = new PlayerSetuper(stock, journey.Prefs, journey.Progress);

        setuper.Initialize();
        Assert.Equal(
            (1, 0, 3),
            (journey.Prefs.GetSetupVersion(), journey.Prefs.GetAppLaunchCount(), stock.GetHintCount(HintType.Magnifier))
        );
        Assert.True(journey.Progress.GetData(0)!.Unlock);
        Assert.True(journey.Store.Has("first_day_year"));

        journey.Prefs.SetChallengeScrollPositionY(5);
        setuper.Initialize();
        Assert.Equal((1, 3), (journey.Prefs.GetAppLaunchCount(), stock.GetHintCount(HintType.Magnifier)));
        Assert.Equal(-1, journey.Prefs.GetChallengeScrollPositionY());
        Assert.Equal(["[Tracking] | app_install"], tracked);
    }

    [Fact]
    public void Coins_are_paid_and_spent_by_place()
    {
        using var journey = new Journey("a");
        var tracked = new List<string>();
        PelloqManager.Instance.Tracking.Sink = tracked.Add;
        var stock = new Consumables(journey.Prefs);
        Assert.False(CoinsRemoteData.Read().IsEnable);
        PelloqManager.Instance.Config.Record = new()
        {
            coins_data = """{"IsEnable":true,"Prices":{"magnet":30},"Incomes":{"win_default":29}}""",
        };
        var coins = new CoinsHandler(stock, CoinsRemoteData.Read());

        coins.AddCoins("win_default", HintPrice.Free);
        coins.AddCoins("nowhere", HintPrice.Free);
        Assert.False(coins.SpendCoins("magnet"));
        coins.AddCoins(1, "gift", HintPrice.Free);
        Assert.True(coins.SpendCoins("magnet"));

        Assert.Equal(0, stock.GetHintCount(HintType.Coin));
        Assert.Equal(
            [
                "income | 29 | 29 | win_default",
                "income | 0 | 29 | nowhere",
                "income | 1 | 30 | gift",
                "spending | 30 | 0 | magnet",
            ],
            tracked.Select(line => line.Replace("[Tracking] | soft_currency_", ""))
        );
    }
}
