namespace Code.UI.Windows;

/// <summary>The parts of a win window, and the moments of its opening clip.</summary>
public sealed class WinUIFacade : Component
{
    public event Action? PostFirework,
        StartFirework,
        PlaySound;

    public Button Complete = null!;

    /// <summary>Fireworks are set off on this.</summary>
    public RectTransform FireworksRoot = null!;

    public void PostFireworkTrigger() => PostFirework?.Invoke();

    public void StartFireworkTrigger() => StartFirework?.Invoke();

    public void PlaySoundTrigger() => PlaySound?.Invoke();
}
