namespace Code.Daily;

/// <summary>Remembers what was found, each mode in its own way.</summary>
public interface ISaveProgress
{
    /// <summary>An item was found. It is out of the level's lists already.</summary>
    void SaveItem(IPickableItem item);

    /// <summary>The level is won.</summary>
    void SaveLevel();
}
