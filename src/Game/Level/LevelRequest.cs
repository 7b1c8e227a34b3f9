namespace Code.Core;

/// <summary>What is to be played, and how. It is bound for the level's scene and never changes.</summary>
public abstract record LevelRequest(GameMode Mode)
{
    public abstract ILevelDescriptor Level { get; }

    /// <summary>The key of its progress.</summary>
    public virtual string ID => Level.GetUID();

    /// <summary>The level's place in its own order, counted from 1, as statistics want it.</summary>
    public int Number { get; init; }

    /// <summary>Other things to find in it, if there are to be any.</summary>
    public ContentReference? Collection { get; init; }

    /// <summary>What takes longest to load, and so is begun first.</summary>
    public virtual ContentReference? Picture => null;

    /// <summary>Other prints of the picture, for those who want them.</summary>
    public virtual IReadOnlyList<QualityPreset> Presets => [];

    /// <summary>What stands for the level in windows.</summary>
    public virtual ContentReference? Photo => null;

    /// <summary>How photo and picture are printed, if not in their colours.</summary>
    public virtual Material? Print => null;

    /// <summary>Whether both are mirrored.</summary>
    public virtual bool IsMirrored => false;

    /// <summary>Whether the photo is a wide one.</summary>
    public virtual bool HasWidePhoto => false;

    /// <summary>Whether it is played in parts of the interface, and not in the world behind them.</summary>
    public virtual bool IsInInterface => false;

    /// <summary>The text that names it there.</summary>
    public virtual string? Name => null;
}
