namespace Code.UI.Windows;

/// <summary>Which template belongs to which window.</summary>
public sealed class WindowsLibrary(params WindowsLibrary.Entry[] windows)
{
    Dictionary<Window, AddressablesWindowReference>? _references;

    Dictionary<Window, AddressablesWindowReference> References
    {
        get
        {
            if (_references != null)
                return _references;
            _references = [];
            foreach (var (type, provider) in windows)
                _references[type] = provider;
            return _references;
        }
    }

    public readonly record struct Entry(Window Type, AddressablesWindowReference Provider);

    public bool Has(Window window) => References.ContainsKey(window);

    public IWindowReference GetWindowProvider(Window window) =>
        References.TryGetValue(window, out var reference)
            ? reference
            : throw new KeyNotFoundException($"No template belongs to the window {window}.");

    /// <summary>Whether no window stands in the list twice.</summary>
    public static bool WindowsMustBeUnique(IEnumerable<Entry> entries)
    {
        var seen = new HashSet<Window>();
        return entries.All(entry => seen.Add(entry.Type));
    }

    public void InvalidateCache() => _references = null;
}
