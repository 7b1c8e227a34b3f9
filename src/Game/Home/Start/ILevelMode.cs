namespace Code.Airplane;

/// <summary>How a place of the journey is played.</summary>
public enum Mode
{
    Default,

    /// <summary>Everything is there twice.</summary>
    Double,

    /// <summary>The picture has no colours.</summary>
    BW,
}

/// <summary>Tells in which mode a level of the journey is played.</summary>
public interface ILevelMode
{
    Mode Get(string id);
}
