namespace Code.UI.Windows;

/// <summary>Which template belongs to which window. A window that is listed needs no other list.</summary>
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
            foreach (var (type, template) in windows)
                _references[type] = new(new(template.Key));
            return _references;
        }
    }

    public readonly record struct Entry(Window Type, Template Template);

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
