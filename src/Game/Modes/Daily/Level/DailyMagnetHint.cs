namespace Code.Daily;

/// <summary>Finds the nearest things, one after the other. They stay in the picture, so there is nothing to pull.</summary>
public sealed class DailyMagnetHint(
    ILevel level,
    IInfoPanelController infoPanel,
    Camera camera,
    DailyMagnetHint.Settings settings
) : IMagnetHint, IDisposable
{
    readonly CancellationTokenSource _life = new();

    public bool IsActive { get; private set; }

    public void Use() => CollectAsync(_life.Token).Forget();

    public void Dispose() => _life.CancelAndDispose();

    async Task CollectAsync(CancellationToken ct)
    {
        IsActive = true;
        infoPanel.Disable();
        for (int i = 0; i < settings.ItemsCount; i++)
        {
            if (level.GetHiddenItems().GetNearItem(camera.Transform.Position) is not { } item)
                break;
            item.PickTrigger();
            await Step.Delay((int)(settings.DelayBetweenCollect * 1000), ct);
        }
        infoPanel.Enable();
        IsActive = false;
    }

    public sealed record Settings
    {
        public int ItemsCount { get; init; } = 4;

        /// <summary>Seconds from one find to the next.</summary>
        public float DelayBetweenCollect { get; init; } = .45f;
    }
}
