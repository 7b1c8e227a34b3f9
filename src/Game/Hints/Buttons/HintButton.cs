namespace Code.Core;

/// <summary>Shows on a hint button how many the player has.</summary>
public sealed class HintButton(HintButtonFacade facade, HintType hintType, IReadOnlyConsumables stock, ILocalization texts)
    : IInitializable,
        IDisposable
{
    int _seconds = -1;

    public void Initialize()
    {
        stock.OnHintCountChanged += OnChanged;
        Show();
    }

    public void Dispose() => stock.OnHintCountChanged -= OnChanged;

    public HintType GetHintType() => hintType;

    public void ActiveProgress() => facade.Clock.IsActive = true;

    /// <summary>Both in seconds.</summary>
    public void SetProgress(float left, float full)
    {
        facade.Progress.FillAmount = 1 - left / full;
        if (_seconds == (int)left)
            return;
        _seconds = (int)left;
        texts.Write(facade.Timer, "ui_seconds", _seconds);
    }

    public void DisableProgress()
    {
        if (facade.Exists())
            facade.Clock.IsActive = false;
    }

    void OnChanged(HintType kind, int count, int before)
    {
        if (kind == hintType)
            Show();
    }

    void Show() => facade.Look.Count = Math.Max(0, stock.GetHintCount(hintType));
}
