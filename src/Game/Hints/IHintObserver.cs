namespace Code.Core;

/// <summary>Tells which hints the player uses in this level.</summary>
public interface IHintObserver
{
    /// <summary>Raised for each hint that was used, with where the used one came from.</summary>
    event Action<HintType, HintPrice>? Use;

    int GetUsage(HintType type);

    /// <summary>Whether no hint is at work now.</summary>
    bool IsAllHintDisable();
}
