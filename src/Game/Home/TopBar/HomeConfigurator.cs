namespace Code.Airplane;

/// <summary>Puts into the middle of the top bar what the configuration wants there: coins, hints or the game's name.</summary>
static class HomeConfigurator
{
    const float Middle = 540,
        Height = 196;

    public static void Build(SceneObject on)
    {
        AppHost.RemoteConfig.TryGetValue(Path.RemoteConfig.Keys.HomeWindowTopBar, out string? version);
        switch (version)
        {
            case Path.RemoteConfig.HomeWindowTopBarVersion.Coins:
                Coins(on);
                break;
            case Path.RemoteConfig.HomeWindowTopBarVersion.Hints:
                HintsCountView.Build(on, Middle, Height);
                break;
            default:
                on.Image(new Art.Logo(), Middle, Height, 330);
                break;
        }
    }

    static void Coins(SceneObject on)
    {
        var (amount, plus) = on.Stock(Art.Icons.Coin, Place.Around(Middle, Height, 330, 84), Words.Plain("0"), plus: true);
        plus!.Object.Add<ToShop>(way => way.Button = plus);
        amount.Object.Add<StockCounter>(counter => (counter.Type, counter.Amount) = (HintType.Coin, amount));
    }
}
