namespace Code.Airplane;

/// <summary>
/// Where the photos hang. In an upright window they fill it one by one; a wide one shows the neighbours as well, as smaller
/// photos without a caption, and what comes after them waits outside.
/// </summary>
/// <param name="way">How many pages a photo is away from the middle; to the right is more than 0.</param>
readonly struct LineShape(Art.Vista vista, float way)
{
    /// <summary>The upper edge of the photo in the middle.</summary>
    public const float Top = 352;

    const float WideStep = 766,
        Smallest = .84f,
        LowerEdge = 970,
        LowerEdgeBeside = 806,
        Tilt = 1.6f,
        WideTilt = 2.6f;

    /// <summary>From 0 in the middle to 1 for a neighbour and everything beyond.</summary>
    public float Beside => Math.Min(1, MathF.Abs(way));

    /// <summary>How far its middle is from that of the window.</summary>
    public float X => Row.Spread(vista, way, vista.Wide ? WideStep : Row.PageWidth);

    /// <summary>Its upper edge in the design.</summary>
    public float Y => vista.Wide ? Art.WashingLine.HeightAt(Art.Vista.Column / 2 + X) + 7 : Top - 22 * Beside;

    public float Scale => vista.Wide ? float.Lerp(1, Smallest, Beside) : 1;

    /// <summary>The height of its paper: the caption folds away.</summary>
    public float Height => vista.Wide ? float.Lerp(LowerEdge, LowerEdgeBeside, Beside) : LowerEdge;

    /// <summary>In degrees counter-clockwise.</summary>
    public float Angle => MathF.CopySign(Beside, way) * (vista.Wide ? WideTilt : -Tilt);

    /// <summary>The caption shows on the last third of the way to the middle.</summary>
    public float Caption => Math.Clamp(1 - 3 * MathF.Abs(way), 0, 1);
}
