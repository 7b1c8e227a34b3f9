namespace Code.Data;

/// <summary>What every mode's level record can say.</summary>
public interface ILevelDescriptor : IUniquelyIdentifiable
{
    /// <summary>All content that the level needs.</summary>
    IEnumerable<ContentReference> GetContentReferences(LevelQuality quality);
}
