namespace Code.Airplane;

/// <summary>A level of the journey as a card shows it.</summary>
public sealed record CardElementData(LevelDescriptor Descriptor) : IElementData;

/// <summary>Gives the levels in the order of the journey.</summary>
public sealed class CardElementProvider(CoreConfig order) : IPooledDataProvider
{
    readonly CardElementData[] _data = [.. order.Progression.Select(level => new CardElementData(level))];

    public IReadOnlyList<IElementData> GetData() => _data;
}
