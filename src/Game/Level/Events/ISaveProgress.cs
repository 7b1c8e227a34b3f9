using Code.Core;

namespace Code.Daily;

/// <summary>Remembers what was found, each mode in its own way.</summary>
public interface ISaveProgress
{
    /// <summary>Takes the item out of the hidden ones, and stores the find if the mode does that.</summary>
    void SaveItem(IPickableItem item);

    /// <summary>The level is won.</summary>
    void SaveLevel();
}
