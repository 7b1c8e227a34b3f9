using System.Collections.Concurrent;
using System.Reflection;

namespace Roamly.Engine;

/// <summary>
/// What <see cref="Json"/> writes and reads of a class: its public fields and properties, and the marked private fields.
/// </summary>
sealed class JsonShape
{
    static readonly ConcurrentDictionary<Type, JsonShape> Known = new();

    JsonShape(Type type)
    {
        var chain = new Stack<Type>();
        for (Type? at = type; at != null && at != typeof(object); at = at.BaseType)
            chain.Push(at);
        Members = [.. chain.SelectMany(DeclaredBy)];
    }

    public readonly record struct Member(string Name, FieldInfo Field);

    public Member[] Members { get; }

    public static JsonShape Of(Type type) => Known.GetOrAdd(type, static type => new(type));

    static IEnumerable<Member> DeclaredBy(Type type) =>
        from field in type.GetFields(
            BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly
        )
        orderby field.MetadataToken
        let name = NameOf(type, field)
        where name != null
        select new Member(name, field);

    static string? NameOf(Type type, FieldInfo field)
    {
        if (field.IsPublic)
            return field.Name;
        // The field behind a property carries the property's name in angle brackets.
        if (field.Name[0] != '<')
            return field.IsDefined(typeof(SavedAttribute)) ? field.Name : null;
        string name = field.Name[1..field.Name.IndexOf('>')];
        return type.GetProperty(name)?.GetMethod is { IsPublic: true } ? name : null;
    }
}
