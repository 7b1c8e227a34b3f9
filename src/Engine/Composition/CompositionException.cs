using System.Text;

namespace Roamly.Engine;

/// <summary>
/// Something could not be composed: the message says what is missing, who asked for it and who could have bound it.
/// </summary>
public sealed class CompositionException(string message) : Exception(message)
{
    readonly StringBuilder _chain = new();

    public override string Message => base.Message + _chain;

    /// <summary>Adds the next one in the chain of those who asked.</summary>
    internal void AskedBy(string who) => _chain.Append("\n  asked for by ").Append(who);
}

static class Spelling
{
    /// <summary>A type's name as it is written in code.</summary>
    public static string Spell(this Type type)
    {
        if (type.IsArray)
            return type.GetElementType()!.Spell() + "[]";
        string name = type.IsNested && !type.IsGenericParameter ? $"{type.DeclaringType!.Spell()}.{type.Name}" : type.Name;
        return type.IsGenericType && name.IndexOf('`') is > 0 and var end
            ? $"{name[..end]}<{string.Join(", ", type.GetGenericArguments().Select(Spell))}>"
            : name;
    }
}
