namespace Code.UI.Spin;

/// <summary>
/// One turn of the wheel, and then the prize in large. The player has it as soon as the wheel turns, whatever becomes of the window.
/// </summary>
public sealed class SpinWindow(
    ISpinLogic logic,
    IReadOnlyList<SpinItem> items,
    Present present,
    IWindowFactory windows,
    SpinFacade facade
) : IInitializable, IDisposable
{
    public void Initialize()
    {
        foreach (var (view, item) in facade.SpinRewardFacade.Zip(items))
        {
            view.Item.Art = new Drawn(Goods.IconOf(item.Type.ToOffer()));
            view.Count.Text = $"{item.Count}";
        }
        facade.Close.Clicked += CloseWindow;
        facade.Spin.Clicked += OnSpin;
        logic.OnCompleteSpin += OnComplete;
    }

    public void Dispose()
    {
        facade.Close.Clicked -= CloseWindow;
        facade.Close.Clicked -= OnComplete;
        facade.Spin.Clicked -= OnSpin;
        logic.OnCompleteSpin -= OnComplete;
    }

    void OnSpin()
    {
        facade.Spin.Clicked -= OnSpin;
        facade.Spin.IsInteractable = false;
        facade.Close.Clicked -= CloseWindow;
        facade.Close.Clicked += OnComplete;
        logic.Spin();
        var prize = items[logic.GetSelect()];
        present.Give(prize.Type, prize.Count, SpinRewardGiver.CoinIncomeID, HintPrice.Free);
    }

    void OnComplete()
    {
        Dispose();
        var prize = items[logic.GetSelect()];
        windows.CreateWindow(
            Window.SpinRewardGiver,
            includeSafeArea: false,
            new SpinRewardGiver.Settings(prize.Type, prize.Count)
        );
        CloseWindow();
    }

    void CloseWindow() => windows.CloseWindow(facade.Object);
}
