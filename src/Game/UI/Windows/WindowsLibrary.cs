namespace Code.UI.Windows;

/// <summary>Which template belongs to which window.</summary>
public sealed class WindowsLibrary(params WindowsLibrary.Entry[] windows)
{
    Dictionary<Window, AddressablesWindowReference>? _references;

    public readonly record struct Entry(Window Type, AddressablesWindowReference Provider);

    public IWindowReference GetWindowProvider(Window window)
    {
        if (_references == null)
        {
            _references = [];
            foreach (var (type, provider) in windows)
                _references[type] = provider;
        }
        return _references.TryGetValue(window, out var reference)
            ? reference
            : throw new KeyNotFoundException($"No template belongs to the window {window}.");
    }

    /// <summary>Whether no window stands in the list twice.</summary>
    public static bool WindowsMustBeUnique(IEnumerable<Entry> entries)
    {
        var seen = new HashSet<Window>();
        return entries.All(entry => seen.Add(entry.Type));
    }

    public void InvalidateCache() => _references = null;
}
