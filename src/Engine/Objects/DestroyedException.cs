using System.Diagnostics.CodeAnalysis;

namespace Roamly.Engine;

/// <summary>
/// Something was asked of an object that is gone. It counts as a cancellation: an asynchronous step that wakes up after its
/// scene has been left ends quietly.
/// </summary>
public sealed class DestroyedException(string name) : OperationCanceledException($"'{name}' is destroyed.");

/// <summary>Tests for references that may outlive what they refer to.</summary>
public static class Existence
{
    /// <summary>Neither absent nor destroyed.</summary>
    public static bool Exists([NotNullWhen(true)] this SceneObject? thing) => thing is { IsDestroyed: false };

    /// <summary>Neither absent nor destroyed.</summary>
    public static bool Exists([NotNullWhen(true)] this Component? component) =>
        component is { IsDestroyed: false, Object.IsDestroyed: false };
}
