/*
 * Reads a group of actions from JSON and switches them on and off together. Parse resolves control
 * paths and composites at once, so an unknown one fails there and not in play. While enabled, the
 * map is registered with Input, which calls Refresh when a control's value changes, and the
 * actions then raise their events.
 */
using System.Text.Json;

namespace Roamly.Engine;

/// <summary>
/// Actions that are switched on and off together, written down as JSON: each has a name and a binding, a composite whose parts
/// are paths of controls.
/// </summary>
public sealed class ActionMap
{
    /// <summary>
    /// Web defaults ignore the case of property names, so "name" fills Name.
    /// </summary>
    static readonly JsonSerializerOptions Spelling = new(JsonSerializerDefaults.Web);

    readonly Input _input;
    readonly InputAction[] _actions;

    ActionMap(MapRecord record, Input input)
    {
        _input = input;
        Name = record.Name;
        _actions = [.. record.Actions.Select(action => new InputAction(action.Name, Bind(action.Binding, input)))];
    }

    public string Name { get; }

    /// <summary>In the order of the text.</summary>
    public IReadOnlyList<InputAction> Actions => _actions;

    public bool IsEnabled { get; private set; }

    public static ActionMap Parse(string json, Input input) =>
        new(
            JsonSerializer.Deserialize<MapRecord>(json, Spelling) ?? throw new FormatException("The map of actions is empty."),
            input
        );

    public InputAction Find(string name) =>
        Array.Find(_actions, action => action.Name == name)
        ?? throw new KeyNotFoundException($"'{Name}' has no action '{name}'.");

    public void Enable()
    {
        if (IsEnabled)
            return;
        // Set before the loop, because a held button raises events inside it, and a listener
        // calling Enable again must find the map on.
        IsEnabled = true;
        _input.Add(this);
        foreach (var action in _actions)
            action.Enable();
    }

    /// <summary>Cancels what is running.</summary>
    public void Disable()
    {
        if (!IsEnabled)
            return;
        IsEnabled = false;
        _input.Remove(this);
        foreach (var action in _actions)
            action.Disable();
    }

    internal void Refresh(bool isInterrupted)
    {
        // Asked anew for each action: a listener may disable the map midway, and refreshing a
        // disabled action would start it if its button is held.
        foreach (var action in _actions)
            if (IsEnabled)
                action.Refresh(isInterrupted);
    }

    /// <summary>
    /// The composite asks for parts by name while it is built, as OneModifier does for "modifier"
    /// and "binding"; other names are ignored.
    /// </summary>
    static BindingComposite Bind(BindingRecord record, Input input) =>
        BindingComposite.Create(
            record.Composite,
            name =>
                record.Parts.TryGetValue(name, out var part)
                    ? new(input.Control(part.Path), part.Processors)
                    : throw new FormatException($"'{record.Composite}' has no part '{name}'.")
        );

    sealed record MapRecord(string Name, ActionRecord[] Actions);

    sealed record ActionRecord(string Name, BindingRecord Binding);

    sealed record BindingRecord(string Composite, Dictionary<string, PartRecord> Parts);

    sealed record PartRecord(string Path, string Processors = "");
}
