namespace Code.Logic;

/// <summary>The composition of a level, with the limits that always follow the current configuration.</summary>
public sealed class LevelPackData : LevelPackDataSave
{
    /// <summary>Size of the items in percent while the display of big items is off.</summary>
    public int Scale = 100;

    public int Life = 10;

    /// <summary>Seconds for the level where time counts.</summary>
    public int Timer = 1800;
}
