/*
 * Finds by reflection which frequent hooks a component type overrides and caches the flags per
 * type, so that RectTransform.TellSize, for one, can pass over components without the hook.
 */
using System.Collections.Concurrent;

namespace Roamly.Engine;

/// <summary>Which of the frequent hooks a type of component overrides.</summary>
[Flags]
enum Hooks
{
    None = 0,
    FirstFrame = 1,
    Update = 2,
    LateUpdate = 4,
    RectChanged = 8,
}

static class HookTable
{
    static readonly ConcurrentDictionary<Type, Hooks> Known = new();

    /// <summary>
    /// Racing threads may both run Read for a new type, harmlessly, since the result depends on the
    /// type alone.
    /// </summary>
    public static Hooks Of(Type type) => Known.GetOrAdd(type, Read);

    static Hooks Read(Type type)
    {
        // GetMethod yields the most derived override, so Component is the declaring type only if
        // no subclass overrides the hook.
        Hooks If(string name, Hooks hook) =>
            type.GetMethod(
                name,
                System.Reflection.BindingFlags.Instance | System.Reflection.BindingFlags.NonPublic
            )!.DeclaringType == typeof(Component)
                ? Hooks.None
                : hook;
        return If(nameof(Component.OnFirstFrame), Hooks.FirstFrame)
            | If(nameof(Component.OnUpdate), Hooks.Update)
            | If(nameof(Component.OnLateUpdate), Hooks.LateUpdate)
            | If(nameof(Component.OnRectChanged), Hooks.RectChanged);
    }
}
