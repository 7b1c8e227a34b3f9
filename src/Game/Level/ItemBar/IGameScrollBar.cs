namespace Code.UI.Element;

/// <summary>Tells when all items of a kind are found.</summary>
public interface IGameScrollBar
{
    /// <summary>With the number of kinds that were completed since the level began.</summary>
    event Action<int>? CompleteGroup;
}
