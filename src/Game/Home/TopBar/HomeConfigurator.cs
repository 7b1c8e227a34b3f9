using Code.Core;
using Code.Data;
using Code.UI.Element;
using Mirvane.Foundation;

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
                Stock(on, Art.Icons.Coin, HintType.Coin, Middle, 330);
                break;
            case Path.RemoteConfig.HomeWindowTopBarVersion.Hints:
                const float step = 240;
                Stock(on, Art.Icons.Magnifier, HintType.Magnifier, Middle - step, 190);
                Stock(on, Art.Icons.Magnet, HintType.Magnet, Middle, 190);
                Stock(on, Art.Icons.Compass, HintType.Compass, Middle + step, 190);
                break;
            default:
                on.Image(new Art.Logo(), Middle, Height, 330);
                break;
        }
    }

    static void Stock(SceneObject on, Art.Icon icon, HintType type, float x, float width)
    {
        var (amount, _) = on.Stock(icon, Place.Around(x, Height, width, 84), Words.Plain("0"));
        amount.Object.Add<StockCounter>(counter => (counter.Type, counter.Amount) = (type, amount));
    }
}
