namespace Code.UI;

/// <summary>Lifts what stands at the lower edge of the screen above a banner, if there is one.</summary>
public sealed class AboveBanner : Component
{
    ISafeArea? _safeArea;

    public void Construct(ISafeArea safeArea)
    {
        _safeArea = safeArea;
        safeArea.Change += Lift;
        Lift();
    }

    protected override void OnDestroyed() => _safeArea?.Change -= Lift;

    void Lift() => Rect.AnchoredPosition = new(0, _safeArea!.Bounds.Min.Y);
}
