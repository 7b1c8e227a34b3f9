using Code.Core;
using Code.Logic;
using Code.Services.LateInitializeService;

namespace Code.Modes.Double;

/// <summary>Counts the things of each kind. A tap alone changes nothing: the pairs are told to it.</summary>
sealed class DoubleItems(ILevel level) : IItems, IPairCounter, ILateInitializable
{
    readonly Dictionary<string, ItemData> _instance = [];

    public event Action<IPickableItem>? Refresh;

    public IReadOnlyDictionary<string, ItemData> Instance => _instance;

    public void LateInitialize()
    {
        foreach (var kind in level.GetAllItem().GroupBy(item => item!.Type))
            _instance[kind.Key] = new() { Total = kind.Count(), Hidden = level.GetHiddenItems().Count(item => item.Type == kind.Key) };
    }

    public void Take(IPickableItem item)
    {
        _instance[item.Type].Hidden--;
        Refresh?.Invoke(item);
    }
}

/// <summary>Hears which things were collected.</summary>
interface IPairCounter
{
    void Take(IPickableItem item);
}
