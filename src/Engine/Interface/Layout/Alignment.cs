namespace Roamly.Engine;

/// <summary>Where things stand in a rectangle that is larger than they are, in shares from its upper left corner.</summary>
public readonly record struct Alignment(float Across, float Down)
{
    public static readonly Alignment Start = new(0, 0),
        Top = new(.5f, 0),
        Left = new(0, .5f),
        Centre = new(.5f, .5f),
        Right = new(1, .5f),
        Bottom = new(.5f, 1);

    public float Along(Axis axis) => axis == Axis.Horizontal ? Across : Down;
}
