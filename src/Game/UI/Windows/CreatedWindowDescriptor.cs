namespace Code.UI.Windows;

/// <summary>An open window.</summary>
sealed class CreatedWindowDescriptor(IInstantiationOperation operation, Window? type)
{
    public IInstantiationOperation Operation => operation;

    /// <summary>None for a window without a number.</summary>
    public Window? WindowType => type;

    public SceneObject SceneObject { get; } = operation.Result!;

    /// <summary>What callers hold to close it: the object, or what they asked for.</summary>
    public object Window { get; set; } = operation.Result!;
}
