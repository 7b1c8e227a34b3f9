namespace Code.Core.Generation;

/// <summary>The light in which a place lies. Only halves in the same light meet.</summary>
[Flags]
public enum TileStyle
{
    None = 0,
    Wild = 2,
    Beach = 4,
    Winter = 8,
    Summer = 16,
    Autumn = 32,
}
