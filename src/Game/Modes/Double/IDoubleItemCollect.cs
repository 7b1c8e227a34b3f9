namespace Code.Logic;

/// <summary>Knows which thing waits for its twin.</summary>
public interface IDoubleItemCollectReader
{
    /// <summary>A pair is collected: the thing that was chosen, and its twin.</summary>
    event Action<IPickableItem, IPickableItem>? Collect;

    IPickableItem? Item { get; }
}

public interface IDoubleItemCollectEditor
{
    void StartObserve();

    void StopObserve();

    /// <summary>Gives up the choice.</summary>
    void UnselectItem();
}

public static class DoubleItemCollectExtensions
{
    /// <summary>The twin of the thing that is chosen, if one is.</summary>
    public static IPickableItem? FindTwin(this IDoubleItemCollectReader choice, ILevel level) =>
        choice.Item is { } chosen ? level.GetHiddenItems().Find(item => item != chosen && item.Type == chosen.Type) : null;
}
