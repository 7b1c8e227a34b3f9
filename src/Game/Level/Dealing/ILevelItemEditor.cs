namespace Code.Logic;

/// <summary>Changes what there is to find in a loaded level.</summary>
public interface ILevelItemEditor
{
    void SetCollection(LevelCollectionData collection);

    /// <summary>Hides things of the collection anew.</summary>
    Task RandomItemPlace(CancellationToken ct);
}
