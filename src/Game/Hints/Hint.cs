namespace Code.Logic;

/// <summary>
/// Offers the hints of a level on their buttons. One works at a time, each use takes one from the player's stock, and an empty
/// stock leads to the shop. A hint is offered if the level has it and the shop sells it.
/// </summary>
public sealed class Hint : ILateInitializable, IHintObserver, IHintObserverEditor, IHintTrigger, ITickable, IDisposable
{
    const string Placement = "min_store";

    readonly GameUI _gameUI;
    readonly ILevel _level;
    readonly IConsumables _stock;
    readonly IWindowFactory _windowFactory;
    readonly Dictionary<HintType, Offer> _offers = [];
    readonly Dictionary<HintType, int> _usages = [];
    readonly CancellationTokenSource _life = new();
    bool _isFree = true;

    public Hint(
        GameUI gameUI,
        ILevel level,
        IConsumables stock,
        IWindowFactory windowFactory,
        IAvailableHintTracker shop,
        IFocusHint? magnifier,
        IMagnetHint? magnet,
        CompassHint? compass,
        ITimerHint? timer
    )
    {
        (_gameUI, _level, _stock, _windowFactory) = (gameUI, level, stock, windowFactory);
        var sold = shop.GetAvailableHints();
        Add(HintType.Magnifier, magnifier, UseMagnifier);
        Add(HintType.Magnet, magnet, UseMagnet);
        Add(HintType.Compass, compass, UseCompass);
        Add(HintType.Timer, timer, UseTimer);

        void Add(HintType type, IHint? hint, Action use)
        {
            if (hint != null && sold.HasFlag(type))
                _offers[type] = new(hint, gameUI.Hints.GetValueOrDefault(type), use);
        }
    }

    public event Action<HintType, HintPrice>? Use;

    public void LateInitialize()
    {
        foreach (var (type, button) in _gameUI.Hints)
            if (_offers.ContainsKey(type))
                StartObserve(type);
            else
                button.Object.IsActive = false;
    }

    public void Dispose()
    {
        foreach (var type in _offers.Keys)
            StopObserve(type);
        _life.CancelAndDispose();
    }

    /// <summary>While one is at work, the buttons of the others fade.</summary>
    public void Tick()
    {
        bool isFree = IsAllHintDisable();
        if (isFree == _isFree)
            return;
        _isFree = isFree;
        foreach (var offer in _offers.Values)
            offer.Button?.IsInteractable = isFree || offer.Hint.IsActive;
    }

    public int GetUsage(HintType type) => _usages.GetValueOrDefault(type);

    public bool IsAllHintDisable() => _offers.Values.All(static offer => !offer.Hint.IsActive);

    public void StartObserve(HintType type)
    {
        StopObserve(type);
        if (_offers.GetValueOrDefault(type) is { Button: { } button, Use: var use })
            button.Clicked += use;
    }

    public void StopObserve(HintType type)
    {
        if (_offers.GetValueOrDefault(type) is { Button: { } button, Use: var use })
            button.Clicked -= use;
    }

    public void UseMagnifier() => UseHint(HintType.Magnifier);

    public void UseMagnet() => UseHint(HintType.Magnet);

    public void UseCompass() => UseHint(HintType.Compass);

    public void UseTimer() => UseHint(HintType.Timer);

    void UseHint(HintType type)
    {
        // One that is not offered would take the player's hint for nothing.
        if (!_offers.TryGetValue(type, out var offer) || !IsAllHintDisable() || _level.GetHiddenItems().Count == 0)
            return;
        if (_stock.GetHintCount(type) == 0)
        {
            _windowFactory.CreateWindow(Window.Shop, true, new ShopPopupContext(OfferType.Item, Placement, type.ToOffer()));
            return;
        }
        if (offer.Hint is IMagnetHint)
            App.Current.Store.Hold();
        _stock.TryConsumeHint(type, out var price);
        offer.Hint.Use();
        if (offer.Hint is IMagnetHint)
            SaveWithFinds(offer.Hint, type, price).Forget();
        _usages[type] = GetUsage(type) + 1;
        AppHost.Analytics.AddUserProperty($"hint_{type.ToAnalyticsString()}", 1);
        Use?.Invoke(type, price);
    }

    /// <summary>
    /// The finds of a magnet come over some seconds. Whoever ends the game meanwhile has it back, and whoever kills it finds
    /// everything as it was. Its last find wins the level, and that is never taken back.
    /// </summary>
    async Task SaveWithFinds(IHint magnet, HintType type, HintPrice price)
    {
        try
        {
            await Step.Until(() => !magnet.IsActive || _level.GetHiddenItems().Count == 0, _life.Token);
        }
        catch (OperationCanceledException)
        {
            _stock.AddHints(type, 1, price);
        }
        finally
        {
            App.Current.Store.Release();
        }
    }

    sealed record Offer(IHint Hint, Button? Button, Action Use);
}
