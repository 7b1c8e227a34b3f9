namespace Code.Logic;

/// <summary>The loaded level, as every part of its scene sees it.</summary>
public interface ILevel
{
    /// <summary>The mode in which it is played.</summary>
    string GetGameType();

    /// <summary>The key of its progress.</summary>
    string GetID();

    string GetUID();

    ILevelFacade GetInstance();

    /// <summary>
    /// The items still to be found. It is the same list from the beginning, empty until the level is loaded, and then only
    /// shrinks.
    /// </summary>
    List<IPickableItem> GetHiddenItems();

    /// <summary>How many things there are to find, in the words of a won level.</summary>
    int Total => GetAllItem().Count;

    /// <summary>How many items come out in a later stage.</summary>
    int Later
    {
        get => 0;
        set => throw new NotSupportedException("This level has no stages.");
    }

    /// <summary>How many items are still to be found, now and later.</summary>
    int Left => GetHiddenItems().Count + Later;

    /// <summary>All items of this level in their order. Saving a find leaves an empty place in some modes.</summary>
    List<IPickableItem?> GetAllItem();

    /// <summary>Takes a find out of the lists. Its place among all items stays, empty.</summary>
    void Take(IPickableItem item)
    {
        int at = GetAllItem().IndexOf(item);
        if (at >= 0)
            GetAllItem()[at] = null;
        GetHiddenItems().Remove(item);
    }
}
