namespace Code.Tutorial;

/// <summary>A word of praise over the level. It goes by itself, and stops nothing.</summary>
public sealed class PraiseFacade : Component
{
    const float Time = 1.5f,
        FadeTime = .2f;

    IWindowFactory _windows = null!;

    public CanvasGroup Group = null!;

    /// <summary>What was found.</summary>
    public IReadOnlyList<Image> Things = [];

    protected override void OnEnabled() =>
        new Sequence().Wait(Time).Append(Group.FadeTo(0, FadeTime)).Of(this).Then(() => _windows.CloseWindow(Object));

    void Construct(IWindowFactory windows, Sprite? found)
    {
        _windows = windows;
        foreach (var thing in Things)
            thing.Sprite = found;
    }
}
