namespace Code.UI.Scroll;

/// <summary>What a scroll shows in one of its elements.</summary>
public interface IElementData;

/// <summary>Shows one after the other of what a scroll holds.</summary>
public interface IElement
{
    /// <param name="iter">Its place in the endless sequence, in which the data come again and again.</param>
    void ChangeElement(IElementData data, int iter);

    int GetIter();
}

/// <summary>Knows what a scroll shows.</summary>
public interface IPooledDataProvider
{
    IReadOnlyList<IElementData> GetData();
}
