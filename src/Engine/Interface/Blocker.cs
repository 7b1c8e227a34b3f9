namespace Roamly.Engine;

/// <summary>Cannot be seen, but takes hits: it keeps presses from what lies behind it.</summary>
public sealed class Blocker : Graphic
{
    internal override void Draw(Painter painter) { }
}
