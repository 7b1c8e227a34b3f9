namespace Code.Core.GamePart;

/// <summary>The end of a stage that is still ahead.</summary>
public sealed class StageProgressElement : Component
{
    const float HideTime = .25f;

    public SceneObject Icon = null!,
        Separator = null!;

    /// <summary>The stage is over.</summary>
    public void Hide()
    {
        Separator.IsActive = false;
        Icon.Transform.ScaleTo(0, HideTime).With(Ease.In).Then(() => Icon.IsActive = false);
    }
}
