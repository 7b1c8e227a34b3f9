namespace Roamly.Engine;

/// <summary>A field or property that is filled before an installer installs.</summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property)]
public sealed class InjectAttribute : Attribute;

/// <summary>What tells the container more about a dependency than its type.</summary>
[AttributeUsage(AttributeTargets.Parameter | AttributeTargets.Field | AttributeTargets.Property)]
public abstract class DependencyMark : Attribute;

/// <summary>May be missing: it is null then, but a list is empty. A nullable type says the same of single things.</summary>
public sealed class OptionalAttribute : DependencyMark;

/// <summary>Only from the container itself, never from its parents. A list may be empty.</summary>
public sealed class OwnAttribute : DependencyMark;

/// <summary>The one that was bound with this identifier.</summary>
public sealed class IdAttribute(string id) : DependencyMark
{
    public string Id { get; } = id;
}
