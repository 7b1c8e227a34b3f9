using System.Runtime.CompilerServices;

namespace Roamly.Engine;

/// <summary>
/// Something static of which every running app has one of its own: a game that starts anew finds nothing of the one before.
/// </summary>
public sealed class PerApp<T>(Func<T> make)
    where T : class
{
    readonly ConditionalWeakTable<App, T> _all = [];

    public T Value => _all.GetValue(App.Current, _ => make());
}
