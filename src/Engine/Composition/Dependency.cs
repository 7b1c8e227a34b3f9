using System.Reflection;

namespace Roamly.Engine;

/// <summary>One thing that a constructor, a method or a member asks for.</summary>
sealed class Dependency
{
    readonly ICustomAttributeProvider _place;
    bool? _isOptional;

    public Dependency(Type type, ICustomAttributeProvider place)
    {
        _place = place;
        Type = type;
        Element = ElementOf(type);
        if (!place.IsDefined(typeof(DependencyMark), false))
            return;
        foreach (var mark in place.GetCustomAttributes(typeof(DependencyMark), false))
        {
            if (mark is IdAttribute { Id: var id })
                Id = id;
            IsOwn |= mark is OwnAttribute;
            if (mark is OptionalAttribute)
                _isOptional = true;
        }
    }

    public Type Type { get; }
    public string? Id { get; }
    public bool IsOwn { get; }

    /// <summary>What the list holds, if it is one.</summary>
    public Type? Element { get; }

    /// <summary>Whether it may be missing. Worked out only when it is: looking at nullable types takes time.</summary>
    public bool IsOptional => _isOptional ??= IsNullable();

    /// <summary>What takes its place when nothing is bound.</summary>
    public object? Absent => _place is ParameterInfo { HasDefaultValue: true } parameter ? parameter.DefaultValue : null;

    static Type? ElementOf(Type type)
    {
        if (type.IsSZArray)
            return type.GetElementType();
        if (!type.IsConstructedGenericType)
            return null;
        var kind = type.GetGenericTypeDefinition();
        return kind == typeof(IReadOnlyList<>) || kind == typeof(List<>) ? type.GenericTypeArguments[0] : null;
    }

    bool IsNullable()
    {
        var context = new NullabilityInfoContext();
        return _place switch
        {
            ParameterInfo parameter => parameter.HasDefaultValue
                || context.Create(parameter).WriteState == NullabilityState.Nullable,
            FieldInfo field => context.Create(field).WriteState == NullabilityState.Nullable,
            PropertyInfo property => context.Create(property).WriteState == NullabilityState.Nullable,
            _ => false,
        };
    }
}
