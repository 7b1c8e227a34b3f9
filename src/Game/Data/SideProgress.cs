using System.Diagnostics.CodeAnalysis;

namespace Code.Data;

/// <summary>
/// What players have done in the places of the journey beside it: in another form, and as often as they like. It knows records,
/// but no place to which the player has come.
/// </summary>
public abstract class SideProgress : IProgress
{
    readonly Dictionary<string, ProgressData> _records = [];
    readonly Action<string> _save;

    /// <param name="key">The key under which the list is saved.</param>
    protected SideProgress(string key, string saved, Action<string> save, CoreConfig order)
    {
        (_save, Order) = (save, order);
        foreach (var record in SavedRecord.Read<List<ProgressData>>(key, saved) ?? [])
            _records.TryAdd(record.ID, record);
    }

    public event Action? BeforeSave;

    protected CoreConfig Order { get; }

    public ProgressData GetData(string id)
    {
        if (!_records.TryGetValue(id, out var record))
            _records[id] = record = new() { ID = id };
        return record;
    }

    /// <summary>Places before the first and after the last one count as these.</summary>
    public virtual ProgressData? GetData(int iter) =>
        GetData(Order.Progression[Math.Clamp(iter, 0, Order.Progression.Count - 1)].ID);

    public bool TryGetData(string id, [NotNullWhen(true)] out ProgressData? data) => _records.TryGetValue(id, out data);

    public void SaveProgress()
    {
        BeforeSave?.Invoke();
        _save(Json.Write(_records.Values));
    }

    public int GetCompleteCount() => 0;

    public int GetIter() => 0;

    public void SetIter(int iter) { }
}
