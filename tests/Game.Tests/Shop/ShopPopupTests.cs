using Roamly.Engine;

namespace Code.Tests;

public sealed class ShopPopupTests : IDisposable
{
    readonly WindowStage _stage = new();

    IConsumables Stock => _stage.Get<IConsumables>();
    SceneObject Windows => _stage.Windows.GetRoot().Object;

    public void Dispose() => _stage.Dispose();

    [Fact]
    public void A_clip_pays_for_a_hint_which_is_shown_before_the_game_goes_on()
    {
        var card = Open(OfferItemType.HintMagnet).First();
        _stage.Tap(card.Button);
        _stage.Tap(card.Button);
        Assert.Equal(["ad_rewarded_shop_magnet"], _stage.Asked);
        Assert.Equal(0, Stock.GetHintCount(HintType.Magnet));
        _stage.Clips.Dequeue()(RewardedResult.Successful);
        Assert.Equal(1, Stock.GetHintCount(HintType.Magnet));
        _stage.Host.Run(60);
        Assert.Equal("Added to your bag", Windows.GetBelow<OfferInfoPopup>()!.Description.Text);
        Assert.Null(Windows.GetBelow<ShopPopupFacade>());
        _stage.Host.Run(80);
        Assert.Equal(0, _stage.Windows.ActiveWindowsCount);
    }

    [Fact]
    public void Coins_pay_if_there_are_enough()
    {
        var card = Open(OfferItemType.HintMagnet).Last();
        Stock.AddHints(HintType.Coin, 41, HintPrice.Free);
        _stage.Tap(card.Button);
        Assert.Equal((1, 1), (Stock.GetHintCount(HintType.Coin), Stock.GetHintCount(HintType.Magnet)));
        Assert.Empty(_stage.Asked);
    }

    [Fact]
    public void Who_has_too_few_coins_sees_what_a_clip_can_buy()
    {
        var card = Open(OfferItemType.HintMagnet).Last();
        Stock.AddHints(HintType.Coin, 39, HintPrice.Free);
        _stage.Tap(card.Button);
        _stage.Host.Run(40);
        Assert.Equal((39, 0), (Stock.GetHintCount(HintType.Coin), Stock.GetHintCount(HintType.Magnet)));
        // More time is of no use where no clock runs.
        Assert.Equal(["×1 for a clip", "×1 for a clip", "×1 for a clip", "×20 for a clip"], OnSale);
        _stage.Tap(Windows.GetAllBelow<OfferFacade>().Last().Button);
        _stage.Clips.Dequeue()(RewardedResult.Successful);
        Assert.Equal(59, Stock.GetHintCount(HintType.Coin));
    }

    [Fact]
    public void Levels_with_differences_have_a_clip_of_their_own()
    {
        foreach (string? level in new[] { "difference", null })
        {
            var context = new ShopPopupContext(OfferType.Item, "min_store", OfferItemType.HintMagnifier, level);
            _stage.Windows.CreateWindow(Window.Shop, true, context);
            _stage.Host.Run(40);
            Windows.GetBelow<OfferFacade>()!.Button.Click();
            _stage.Clips.Dequeue()(RewardedResult.Successful);
            _stage.Host.Run(200);
        }
        Assert.Equal(["ad_rewarded_differences_use_hint", "ad_rewarded_shop_magnifier"], _stage.Asked);
    }

    [Theory]
    [InlineData("true", "×1 for a clip, ×2 for a clip")]
    [InlineData("false", "×1 for a clip")]
    public void Some_offers_are_only_for_those_who_ask_twice(string hasFullButton, string expected)
    {
        PelloqManager.Instance.Config.Record = new()
        {
            shop_configuration = $$"""{"EnableMoreOfferInShopPopup":true,"EnableFullOfferButtonInShopPopup":{{hasFullButton}}}""",
            shop_popup_offers = """
                [
                    {"RewardedPlacement":"a","Items":[{"Type":1,"Count":1}]},
                    {"RewardedPlacement":"b","Items":[{"Type":1,"Count":2}],"IsHide":true},
                    {"CoinPriceID":"c","Items":[{"Type":1,"Count":3}]},
                    {"Items":[{"Type":1,"Count":4}]}
                ]
                """,
        };
        Open(OfferItemType.HintMagnifier);
        var shop = Windows.GetBelow<ShopPopupFacade>()!;
        _stage.Tap(shop.MoreButton);
        _stage.Host.Run(40);
        Assert.Equal(["×1 for a clip"], OnSale);
        float height = shop.PopUp.Window.Rect.Height;
        if (shop.FullOfferButton.Object.IsActiveInScene)
        {
            Assert.Equal("More offers", shop.FullOfferButton.Object.GetBelow<Label>()!.Text);
            _stage.Tap(shop.FullOfferButton);
        }
        _stage.Host.Run(40);
        Assert.Equal(expected, string.Join(", ", OnSale));
        Assert.InRange(shop.PopUp.Window.Rect.Height, height - 200, height);
    }

    [Theory]
    [InlineData(RewardedResult.NoInternet)]
    [InlineData(RewardedResult.NotAvailable)]
    [InlineData(RewardedResult.Failed)]
    public void A_clip_that_fails_can_be_tried_again(RewardedResult result)
    {
        var card = Open(OfferItemType.HintCompass).First();
        card.Button.Click();
        _stage.Clips.Dequeue()(result);
        _stage.Host.Run(40);
        _stage.Tap(Windows.GetBelow<DialogFacade>()!.Accept!);
        _stage.Host.Run(20);
        Assert.Equal(["ad_rewarded_shop_compass", "ad_rewarded_shop_compass"], _stage.Asked);
        _stage.Clips.Dequeue()(RewardedResult.Successful);
        Assert.Equal(1, Stock.GetHintCount(HintType.Compass));
    }

    [Fact]
    public void An_offer_that_nobody_can_give_costs_nothing_and_leaves_a_way_out()
    {
        PelloqManager.Instance.Config.Record = new()
        {
            shop_popup_offers = """[{"CoinPriceID":"magnifier","Items":[{"Type":1,"Count":1},{"Type":0,"Count":1}]}]""",
        };
        Stock.AddHints(HintType.Coin, 100, HintPrice.Free);
        _stage.Tap(Open(OfferItemType.HintMagnifier).Single().Button);
        _stage.Host.Run(40);
        _stage.Tap(Windows.GetBelow<DialogFacade>()!.Accept!);
        _stage.Host.Run(40);
        _stage.Tap(Windows.GetBelow<DialogFacade>()!.Close!);
        _stage.Host.Run(40);
        Assert.Equal((100, 0), (Stock.GetHintCount(HintType.Coin), Stock.GetHintCount(HintType.Magnifier)));
        _stage.Tap(Windows.GetBelow<ShopPopupFacade>()!.PopUp.Window.Close!);
        _stage.Host.Run(40);
        Assert.Equal(0, _stage.Windows.ActiveWindowsCount);
    }

    [Theory]
    [InlineData(true, "×4 for a clip, ×2 for 20")]
    [InlineData(false, "×4 for a clip")]
    public void Only_what_was_asked_for_is_on_sale(bool hasCoins, string expected)
    {
        PelloqManager.Instance.Config.Record = new()
        {
            shop_popup_offers = """
                [
                    {"RewardedPlacement":"a","Type":0,"Items":[{"Type":2,"Count":1}]},
                    {"CoinPriceID":"magnifier","Type":0,"Items":[{"Type":1,"Count":2}]},
                    {"RewardedPlacement":"b","Type":0,"Items":[{"Type":1,"Count":3},{"Type":2,"Count":3}]},
                    {"RewardedPlacement":"c","CoinPriceID":"compass","Type":0,"Items":[{"Type":1,"Count":4}]},
                    {"RewardedPlacement":"d","Type":1,"Items":[{"Type":1,"Count":5}]}
                ]
                """,
        };
        _stage.Get<CoinsRemoteData>().IsEnable = hasCoins;
        Open(OfferItemType.HintMagnifier);
        Assert.Equal(expected, string.Join(", ", OnSale));
    }

    /// <summary>All cards that can be seen.</summary>
    IEnumerable<string> OnSale =>
        Windows
            .GetAllBelow<OfferFacade>()
            .Where(static card => card.Object.IsActiveInScene)
            .Select(static card => $"{card.Items[0].Count.Text} for {PriceOf(card)}");

    static string PriceOf(OfferFacade card) => card.Button == card.Coins ? card.Coins.Object.GetBelow<Label>()!.Text : "a clip";

    IEnumerable<OfferFacade> Open(OfferItemType item)
    {
        _stage.Windows.CreateWindow(Window.Shop, true, new ShopPopupContext(OfferType.Item, "min_store", item));
        _stage.Host.Run(40);
        return Windows.GetAllBelow<OfferFacade>();
    }
}
