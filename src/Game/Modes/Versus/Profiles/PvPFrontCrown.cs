namespace Code.Core.PvP;

/// <summary>Lets light run over a crown, again and again.</summary>
public sealed class PvPFrontCrown : Component
{
    const float FromLocation = -.25f,
        ToLocation = 1.25f;

    public Image Image = null!;

    /// <summary>Seconds of a pass.</summary>
    public float Duration = 2.4f;

    protected override void OnFirstFrame()
    {
        var material = Image.Material = new();
        Tween
            .Value(FromLocation, ToLocation, Duration, location => material[Effect.Shine] = location)
            .With(Ease.Linear)
            .Repeat(Loop.Restart)
            .Of(this);
    }
}
