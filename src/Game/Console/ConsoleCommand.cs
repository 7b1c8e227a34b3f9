using System.Globalization;
using System.Reflection;

namespace Code.Utility;

/// <summary>A method that can be called with words.</summary>
public sealed record ConsoleCommand(CommandAttribute About, MethodInfo Method, ConsoleCommands Owner)
{
    public IReadOnlyList<ParameterInfo> Parameters { get; } = Method.GetParameters();

    /// <summary>What can be chosen for a parameter; nothing if anything can be written.</summary>
    public static IReadOnlyList<string> Choices(Type parameter) =>
        parameter == typeof(bool) ? [bool.TrueString, bool.FalseString]
        : parameter.IsEnum ? Enum.GetNames(parameter)
        : [];

    public void Run(params IReadOnlyList<string> words)
    {
        object[] values = [.. Parameters.Zip(words, (parameter, word) => Read(word, parameter.ParameterType))];
        Method.Invoke(Owner, BindingFlags.DoNotWrapExceptions, null, values, null);
    }

    static object Read(string word, Type type) =>
        type.IsEnum ? Enum.Parse(type, word) : Convert.ChangeType(word, type, CultureInfo.InvariantCulture);
}
