namespace Code.Bootstrap;

/// <summary>Moves the parts of the curtain. Each is drawn once, for the closed stall.</summary>
sealed class CurtainView : Component
{
    public Scenery Front = null!;
    public Scenery Cloth = null!;
    public Image Sign = null!;

    /// <summary>From 0, everything out of sight, to 1.</summary>
    public float Closed
    {
        set
        {
            var (front, cloth, _) = Away(value);
            Front.Rect.AnchoredPosition = new(0, front);
            Cloth.Rect.AnchoredPosition = new(0, cloth);
        }
    }

    /// <summary>The same for the sign, which comes a little later.</summary>
    public float SignClosed
    {
        set => Sign.Rect.AnchoredPosition = Sign.Rect.AnchoredPosition with { Y = _signHome + Away(value).Sign };
    }

    float _signHome;

    protected override void OnCreated() => _signHome = Sign.Rect.AnchoredPosition.Y;

    /// <summary>How far the parts are from their places, upwards.</summary>
    static (float Front, float Cloth, float Sign) Away(float closed)
    {
        var (there, here) = (Art.Curtain.At(1, Art.Vista.Upright), Art.Curtain.At(closed, Art.Vista.Upright));
        return (there.Front.Top - here.Front.Top, there.Canvas.Top - here.Canvas.Top, there.Sign.Top - here.Sign.Top);
    }
}
