namespace Code.Utility.UI;

/// <summary>Bends a text along a curve: how high its letters stand, from 0 at its left to 1 at its right end.</summary>
public sealed class WarpText : Component
{
    public Curve VertexCurve
    {
        get;
        set
        {
            field = value;
            Bend();
        }
    } = new(new Curve.Key(0, 0), new(.25f, 2), new(.5f, 0), new(.75f, 2), new(1, 0));

    /// <summary>How many times as strong it is bent.</summary>
    public float CurveScale
    {
        get;
        set
        {
            field = value;
            Bend();
        }
    } = 1;

    protected override void OnEnabled() => Bend();

    void Bend()
    {
        if (Object?.Get<Label>() is { } text)
            text.Bend = share => VertexCurve.At(share) * CurveScale;
    }
}
