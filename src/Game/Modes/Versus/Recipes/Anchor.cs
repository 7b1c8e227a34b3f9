namespace Code.Core.Generation;

/// <summary>How a tile lies in its slot, if it has another size.</summary>
public enum Anchor
{
    Center = 0,
    UpperLeft = 1,
    BottomRight = 2,
}
