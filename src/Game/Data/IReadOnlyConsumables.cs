namespace Code.Data;

/// <summary>The player's stock of hints and coins, for those who only show it.</summary>
public interface IReadOnlyConsumables
{
    /// <summary>Raised with the kind, its new count and the count before.</summary>
    event Action<HintType, int, int> OnHintCountChanged;

    int GetHintCount(HintType hintType);
}
