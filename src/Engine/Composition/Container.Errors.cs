namespace Roamly.Engine;

// What it says when something cannot be found.
public sealed partial class Container
{
    /// <summary>A class, with the installer that bound it here if there is one.</summary>
    internal string Describe(Type type) =>
        _bindings.Find(binding => binding.Type == type)?.Installer is { } installer
            ? $"{type.Spell()}, bound by {installer.Spell()}"
            : type.Spell();

    static CompositionException Ambiguous(Type contract, List<Binding> bindings) =>
        new(
            $"{contract.Spell()} is bound {bindings.Count} times ({string.Join(", ", bindings.Select(binding => binding.Name))}): "
                + "ask for a list, or for one of the classes."
        );

    CompositionException Missing(Type contract, string? id)
    {
        string message = $"Nothing is bound for {contract.Spell()}{(id == null ? "" : $" with the identifier '{id}'")}.";
        var near = _line.SelectMany(container => container._bindings).FirstOrDefault(binding => IsNear(binding, contract));
        if (near != null)
            message += $" {near.Installer?.Spell() ?? "Somebody"} binds {near.Name}, but only as {Contracts(near)}.";
        return new(
            $"{message}\n  looked through what was installed by {string.Join(", then above by ", _line.Select(Installers))}"
        );
    }

    static bool IsNear(Binding binding, Type contract) => binding.Type != null && contract.IsAssignableFrom(binding.Type);

    static string Contracts(Binding binding) =>
        string.Join(", ", binding.Contracts.Select(Spelling.Spell))
        + (binding.Id == null ? "" : $" with the identifier '{binding.Id}'");

    static string Installers(Container container) =>
        container._installers.Count == 0 ? "nobody" : string.Join(", ", container._installers.Select(Spelling.Spell));
}
