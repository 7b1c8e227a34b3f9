namespace Code.Data;

/// <summary>The player's stock of hints and coins.</summary>
public interface IConsumables : IReadOnlyConsumables
{
    void AddHints(HintType hintType, int count, HintPrice price);

    /// <summary>Takes one.</summary>
    /// <param name="price">Where the taken one came from.</param>
    bool TryConsumeHint(HintType hintType, out HintPrice price);

    /// <summary>Takes several at once, or none when there are too few.</summary>
    bool TryConsumeHint(HintType hintType, int count, out HintPrice price);
}
