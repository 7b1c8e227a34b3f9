namespace Code.Logic;

/// <summary>The magnet of pairs: every second thing that it pulls is the twin of the one before.</summary>
public sealed class DoubleMagnetHint(
    IDoubleItemCollectReader choice,
    IDoubleItemCollectEditor chooser,
    IItemDoublePickAnimatorController flights,
    ILevel level,
    IInfoPanelController? panels,
    IWindowFactory windowFactory,
    ISound sound,
    ICameraMover mover,
    Camera camera,
    MagnetHint.Settings settings
) : MagnetHint(level, panels, flights, windowFactory, sound, mover, camera, settings)
{
    readonly ILevel _level = level;

    protected override IPickableItem? GetMagnetItem() => choice.FindTwin(_level) ?? base.GetMagnetItem();

    protected override Task Activate(CancellationToken ct)
    {
        chooser.UnselectItem();
        return base.Activate(ct);
    }

    /// <summary>Both fly together. One whose twin was not pulled stays, and can still be found.</summary>
    protected override void Fly(int index)
    {
        if (index % 2 == 1)
            flights.FullPickItem(Pulled[index - 1], Pulled[index]);
    }
}
