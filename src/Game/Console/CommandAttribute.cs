namespace Code.Utility;

/// <summary>Offers a method in the developer's console. Its parameters are texts, whole numbers, flags or enumerations.</summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class CommandAttribute(string name, string group = "", string description = "") : Attribute
{
    public string Name => name;
    public string Group => group;
    public string Description => description;

    /// <summary>Whether the console makes room for what the command shows.</summary>
    public bool Closes { get; init; }
}
