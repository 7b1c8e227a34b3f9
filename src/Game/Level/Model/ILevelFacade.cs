namespace Code.Logic;

/// <summary>The picture of a level and what stands in it.</summary>
public interface ILevelFacade
{
    Transform GetTransform();

    /// <summary>The items as they were authored.</summary>
    IReadOnlyList<IPickableItem> GetItems();

    /// <summary>The extent of the picture in the world.</summary>
    Bounds GetBounds();

    /// <summary>The pictures of its items.</summary>
    LevelCollectionData GetCollection();
}
