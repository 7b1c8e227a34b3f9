namespace Code.Modes.Stages;

/// <summary>The number of the stage that is played.</summary>
public sealed class GamePartStageSelectorFacade : Component
{
    const float CompleteDuration = .2f,
        BigScale = 2.2f,
        BigSizeDuration = .12f,
        DefaultSizeDuration = .28f;

    public Label Label = null!;

    public Task CompleteAnimation(CancellationToken ct) => Transform.ScaleTo(0, CompleteDuration).With(Ease.In).WaitForEnd(ct);

    /// <summary>Comes in large and settles on its stage.</summary>
    public Task NewStageAnimation(Vector3 from, Vector3 to, CancellationToken ct)
    {
        Transform.Position = from;
        return new Sequence()
            .Append(Transform.ScaleTo(BigScale, BigSizeDuration).From(Vector3.Zero).With(Ease.Out))
            .Append(Transform.ScaleTo(1, DefaultSizeDuration).With(Ease.Soft))
            .Join(Transform.MoveTo(to, DefaultSizeDuration).With(Ease.Soft))
            .Of(this)
            .WaitForEnd(ct);
    }
}
