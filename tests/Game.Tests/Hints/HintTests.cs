namespace Code.Tests;

public sealed class HintTests : IDisposable
{
    readonly HudStage _stage = new();

    public void Dispose() => _stage.Dispose();

    [Fact]
    public void A_use_takes_one_from_the_stock_and_no_other_hint_works_meanwhile()
    {
        var cat = _stage.AddThing("cat", new(1, 0));
        _stage.AddThing("cat", new(3, 0));
        _stage.Stock.AddHints(HintType.Magnifier, 2, HintPrice.Ad);
        _stage.Stock.AddHints(HintType.Compass, 1, HintPrice.Free);
        _stage.Play();
        var hints = _stage.Get<IHintObserver>();
        var used = new List<(HintType, HintPrice)>();
        hints.Use += (type, price) => used.Add((type, price));

        _stage.Tap(_stage.Hud.GameUI.Hint!);
        Assert.False(hints.IsAllHintDisable());
        _stage.Get<IHintTrigger>().UseCompass();
        cat.PickTrigger();
        Assert.True(hints.IsAllHintDisable());
        _stage.Get<IHintTrigger>().UseCompass();

        Assert.Equal([(HintType.Magnifier, HintPrice.Ad), (HintType.Compass, HintPrice.Free)], used);
        Assert.Equal((1, 0), (_stage.Stock.GetHintCount(HintType.Magnifier), _stage.Stock.GetHintCount(HintType.Compass)));
        Assert.Equal(
            (1, 0, 0),
            (hints.GetUsage(HintType.Magnifier), hints.GetUsage(HintType.Magnet), hints.GetUsage(HintType.Coin))
        );

        _stage.Hidden[0].PickTrigger();
        _stage.Get<IHintTrigger>().UseMagnifier();
        Assert.Equal(1, _stage.Stock.GetHintCount(HintType.Magnifier));
    }

    [Fact]
    public void Whoever_leaves_while_a_magnet_works_has_it_back()
    {
        _stage.AddThing("cat", new(3, 0));
        _stage.Stock.AddHints(HintType.Magnet, 1, HintPrice.Ad);
        _stage.Play();
        _stage.Get<IHintTrigger>().UseMagnet();
        _stage.Host.Run(10);
        Assert.Equal(0, _stage.Stock.GetHintCount(HintType.Magnet));
        _stage.Get<Hint>().Dispose();
        _stage.Host.Run(10);
        Assert.Equal(1, _stage.Stock.GetHintCount(HintType.Magnet));
        Assert.True(_stage.Stock.TryConsumeHint(HintType.Magnet, out var price));
        Assert.Equal(HintPrice.Ad, price);
    }

    [Fact]
    public void An_empty_stock_leads_to_the_shop_and_a_hint_that_it_does_not_sell_is_not_there()
    {
        _stage.AddThing("cat", default);
        _stage.SoldHints = HintType.Magnifier | HintType.Magnet;
        _stage.Stock.AddHints(HintType.Compass, 1, HintPrice.Free);
        _stage.Stock.AddHints(HintType.Timer, 1, HintPrice.Free);
        _stage.Play();
        Assert.False(_stage.Hud.GameUI.CompassHint!.Object.IsActive);
        _stage.Get<IHintTrigger>().UseCompass();
        _stage.Get<IHintTrigger>().UseTimer();
        Assert.Equal((1, 1), (_stage.Stock.GetHintCount(HintType.Compass), _stage.Stock.GetHintCount(HintType.Timer)));

        var buttons = _stage.Get<IHintObserverEditor>();
        buttons.StopObserve(HintType.Magnet);
        buttons.StopObserve(HintType.Compass);
        _stage.Tap(_stage.Hud.GameUI.MagnetHint!);
        Assert.Empty(_stage.Asked);
        buttons.StartObserve(HintType.Magnet);
        _stage.Tap(_stage.Hud.GameUI.MagnetHint!);
        Assert.Equal(["open Shop"], _stage.Asked);
        var window = _stage.Get<IWindowFactory>().GetSafeArea().Children[^1].Object.Get<HudStage.Note>()!;
        Assert.Equal(
            new ShopPopupContext(OfferType.Item, "min_store", OfferItemType.HintMagnet),
            window.Container.Resolve<ShopPopupContext>()
        );
        Assert.Equal(0, _stage.Get<IHintObserver>().GetUsage(HintType.Magnet));
    }

    [Fact]
    public void Levels_have_the_hints_that_the_shop_sells()
    {
        var shop = new AvailableHintTracker(AppHost.RemoteConfig.GetOffers("shop_offers"));
        Assert.Equal(
            HintType.Magnifier | HintType.Magnet | HintType.Compass | HintType.Timer | HintType.Coin,
            shop.GetAvailableHints()
        );
    }
}
