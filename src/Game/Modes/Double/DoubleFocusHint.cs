namespace Code.Logic;

/// <summary>The magnifier of pairs: shows the twin of what is chosen.</summary>
public sealed class DoubleFocusHint(
    IDoubleItemCollectReader choice,
    ILevel level,
    IPickObserverUser picks,
    ICameraMover mover,
    ILifeEditor? lives,
    ISound sound,
    ILocalization texts,
    GameUI hud,
    Camera camera,
    FocusHint.Settings settings,
    CameraMover.Settings limits
) : FocusHint(level, picks, mover, lives, sound, texts, hud, camera, settings, limits)
{
    readonly ILevel _level = level;

    protected override IPickableItem? GetFocusItem() => choice.FindTwin(_level) ?? base.GetFocusItem();
}
