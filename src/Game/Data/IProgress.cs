using System.Diagnostics.CodeAnalysis;

namespace Code.Data;

/// <summary>The player's progress in the main journey.</summary>
public interface IProgress
{
    /// <summary>Raised at the start of every save, so that live state can still be copied into the records.</summary>
    event Action BeforeSave;

    /// <summary>The record of a level, made when there is none.</summary>
    ProgressData GetData(string id);

    /// <summary>The record of the level at this place of the current order, or none outside it.</summary>
    ProgressData? GetData(int iter);

    /// <summary>The record of a level if there is one.</summary>
    bool TryGetData(string id, [NotNullWhen(true)] out ProgressData? data);

    void SaveProgress();

    /// <summary>How many levels have been won, those that have left the order included.</summary>
    int GetCompleteCount();

    /// <summary>
    /// The place of the current level, counted on from pass to pass through the order.
    /// </summary>
    int GetIter();

    /// <summary>Moves on; the next save writes it.</summary>
    void SetIter(int iter);
}
