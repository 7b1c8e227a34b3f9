namespace Code.Airplane;

/// <summary>A page of the carousel: a place of the journey, counted on from pass to pass, and the level there.</summary>
public sealed class PreviewPooledData(int index, LevelDescriptor level) : PooledData
{
    public int Index => index;
    public LevelDescriptor Level => level;
}
