namespace Roamly.Engine;

/// <summary>Has <see cref="Json"/> write and read a field although it is private.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class SavedAttribute : Attribute;
