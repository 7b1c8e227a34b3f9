namespace Roamly.Engine;

/// <summary>From where the values of a run come.</summary>
public enum StoreOrigin
{
    /// <summary>Everything that was saved last, or a first start.</summary>
    Whole,

    /// <summary>The file was damaged or gone, and its copy from an earlier start took its place.</summary>
    Copy,

    /// <summary>Neither could be read.</summary>
    Lost,
}

/// <summary>
/// Values that outlive the program, by key. What changes in one frame reaches the disk together, right after that frame, but not
/// more often than four times a second; another thread writes it. Without a file everything stays in memory.
/// </summary>
public sealed class Store
{
    /// <summary>Milliseconds between two savings, and until the next attempt when one has failed.</summary>
    const long Pause = 250,
        Patience = 2000;

    readonly StoreFile? _file;
    readonly Dictionary<string, object> _values;
    Task<bool> _writing = Task.FromResult(true);
    readonly Dictionary<string, Func<string>> _later = [];
    Dictionary<string, object>? _before;
    bool _changed,
        _owesBefore;
    long _nextSaving;

    public Store(string? file = null)
    {
        _file = file == null ? null : new(file);
        _values = _file?.Read() ?? [];
    }

    /// <summary>How whole the values were at the start.</summary>
    public StoreOrigin Origin => _file?.Origin ?? StoreOrigin.Whole;

    /// <summary>Whether the last attempt to write has failed. Others follow by themselves.</summary>
    public bool IsFailing { get; private set; }

    /// <summary>Whether everything is on the disk.</summary>
    public bool IsSaved => _file == null || !_changed && _writing is { IsCompleted: true, Result: true };

    public bool Has(string key) => _values.ContainsKey(key) || _later.ContainsKey(key);

    /// <summary>The whole number under a key; the fallback when there is none.</summary>
    public int GetInt(string key, int fallback = 0) => _values.GetValueOrDefault(key) is int number ? number : fallback;

    public float GetFloat(string key, float fallback = 0) =>
        _values.GetValueOrDefault(key) switch
        {
            float number => number,
            int whole => whole,
            _ => fallback,
        };

    public string GetText(string key, string fallback = "")
    {
        Spell(key);
        return _values.GetValueOrDefault(key) as string ?? fallback;
    }

    public void Set(string key, int value) => Put(key, value);

    public void Set(string key, float value) => Put(key, value);

    public void Set(string key, string value)
    {
        _later.Remove(key);
        Put(key, value);
    }

    /// <summary>
    /// The same for a long text that changes often: it is put together when it is written or asked for, not each time.
    /// </summary>
    public void Set(string key, Func<string> value)
    {
        _later[key] = value;
        _changed = true;
    }

    public void Delete(string key) => _changed |= _later.Remove(key) | _values.Remove(key);

    /// <summary>
    /// Keeps from the disk what changes from now on, until <see cref="Release"/>: what is paid and what it brings over some
    /// seconds get there together or not at all.
    /// </summary>
    public void Hold()
    {
        if (_before != null)
            return;
        SpellAll();
        _before = new(_values);
        _owesBefore = _changed;
    }

    public void Release() => _before = null;

    /// <summary>Waits until everything is on disk. False when it could not be written.</summary>
    public bool Save()
    {
        if (_file == null)
            return true;
        bool written = _writing.GetAwaiter().GetResult();
        if (IsOwing || !written)
        {
            Write();
            written = _writing.GetAwaiter().GetResult();
        }
        IsFailing = !written;
        return written;
    }

    /// <summary>Called at the end of each frame.</summary>
    internal void Update()
    {
        if (_file == null || !_writing.IsCompleted)
            return;
        IsFailing = !_writing.Result;
        if (!IsOwing && !IsFailing || Environment.TickCount64 < _nextSaving)
            return;
        _nextSaving = Environment.TickCount64 + (IsFailing ? Patience : Pause);
        Write();
    }

    bool IsOwing => _before == null ? _changed : _owesBefore;

    void Spell(string key)
    {
        if (_later.Remove(key, out var value))
            Put(key, value());
    }

    void SpellAll()
    {
        foreach (string key in _later.Keys.ToArray())
            Spell(key);
    }

    void Put(string key, object value)
    {
        if (_values.TryGetValue(key, out var before) && before.Equals(value))
            return;
        _values[key] = value;
        _changed = true;
    }

    void Write()
    {
        if (_before == null)
            SpellAll();
        (_before == null ? ref _changed : ref _owesBefore) = false;
        var values = new Dictionary<string, object>(_before ?? _values);
        _writing = Task.Run(() => _file!.Write(values));
    }
}
