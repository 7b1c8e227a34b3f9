namespace Code.Modes.Stages;

/// <summary>One stage on the strip, and the line that leads to the next.</summary>
public sealed class GamePartStageProgressElement : Component
{
    const float ActivateDuration = .25f;

    /// <summary>Shows that the stage is done.</summary>
    public SceneObject ActiveRoot = null!;

    /// <summary>None behind the last stage.</summary>
    public Image? Separator;

    public Task Active(CancellationToken ct)
    {
        ActiveRoot.IsActive = true;
        return ActiveRoot.Transform.ScaleTo(1, ActivateDuration).From(Vector3.Zero).With(Ease.Back).WaitForEnd(ct);
    }

    public void ActiveImmediately()
    {
        ActiveRoot.IsActive = true;
        Separator?.Art = new Drawn(new Art.StageLine(1));
    }
}
