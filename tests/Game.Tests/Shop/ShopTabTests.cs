using Roamly.Engine;

namespace Code.Tests;

public sealed class ShopTabTests : IDisposable
{
    readonly string _folder = Directory.CreateTempSubdirectory("shop").FullName;
    PlayedGame _game;

    public ShopTabTests()
    {
        _game = new(_folder);
        Assert.False(Badge);
        var progress = _game.Get<IProgress>();
        progress.GetData(0)!.Complete = true;
        progress.SaveProgress();
        _game.Get<IConsumables>().AddHints(HintType.Coin, 200, HintPrice.Free);
        _game.Host.RunUntil(() => _game.Host.App.Store.IsSaved);
        _game.Dispose();
        _game = new(_folder);
    }

    bool Badge => _game.Get<INavigator>().ShopNotification!.IsActive;

    public void Dispose()
    {
        _game.Dispose();
        Directory.Delete(_folder, recursive: true);
    }

    [Fact]
    public void The_plus_leads_to_packs_that_cost_less_than_their_parts()
    {
        Assert.True(Badge);
        _game.Find<ToShop>()!.Button.Click();
        Assert.Equal(("shop", false), (_game.Get<INavigator>().OpenedID, Badge));

        _game.Host.App.RawInput.Report(new(RawKind.KeyPressed, Key: Key.Enter));
        _game.Host.Run(10);
        Assert.True(PelloqManager.Instance.Ads.IsRewardedAvailable(""), "A key has started a clip that nobody has chosen.");
        var cards = _game.Host.App.World.Scenes.FindAll<OfferFacade>(includeInactive: false).ToArray();
        var packs = cards.Where(card => card.Discount?.Transform.Parent!.Object.IsActive == true).ToArray();
        Assert.Equal(["-24 %", "-38 %"], packs.Select(card => card.Discount!.Text));
        var bag = packs[0];
        var stock = _game.Get<IReadOnlyConsumables>();
        int price = int.Parse(bag.Coins.Object.Get<Code.UI.Look.ButtonLook>()!.Label!.Text),
            magnets = stock.GetHintCount(HintType.Magnet);
        bag.Button.Click();
        _game.Host.Run(10);
        Assert.Equal((200 - price, magnets + 1), (stock.GetHintCount(HintType.Coin), stock.GetHintCount(HintType.Magnet)));
    }
}
