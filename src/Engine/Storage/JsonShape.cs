using System.Collections.Concurrent;
using System.Reflection;

namespace Roamly.Engine;

/// <summary>What <see cref="Json"/> writes and reads of a class: its public fields and properties, and the marked private fields.</summary>
sealed class JsonShape
{
    static readonly ConcurrentDictionary<Type, JsonShape> Known = new();

    readonly ConstructorInfo? _fromText;

    JsonShape(Type type)
    {
        var chain = new Stack<Type>();
        for (Type? at = type; at != null && at != typeof(object); at = at.BaseType)
            chain.Push(at);
        Members = chain.SelectMany(DeclaredBy).ToArray();
        if (Members is [{ Field.FieldType: var only }] && only == typeof(string))
            _fromText = type.GetConstructor([typeof(string)]);
    }

    public readonly record struct Member(string Name, FieldInfo Field);

    public Member[] Members { get; }

    /// <summary>Whether it is one text with a name for its kind, such as a key of content; it is written as that text then.</summary>
    public bool IsText => _fromText != null;

    public static JsonShape Of(Type type) => Known.GetOrAdd(type, static type => new(type));

    public object FromText(string text) => _fromText!.Invoke([text]);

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
