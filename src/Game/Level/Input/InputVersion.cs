using Keys = Code.Data.Path.RemoteConfig.Keys;

namespace Code.Core.Input;

/// <summary>What the configuration says about the input of levels.</summary>
public static class InputVersion
{
    /// <summary>
    /// The older kind, which looks at the touches once a frame. Whatever else the text may say means gestures: a level without
    /// input would be no level.
    /// </summary>
    public static bool IsOld => Text.StartsWith("v1", StringComparison.Ordinal);

    /// <summary>Whether zooming keeps the point of the picture where the player points.</summary>
    public static bool IsZoomPositioned => Text.EndsWith("_2", StringComparison.Ordinal);

    /// <summary>Whether the nearest of several things is meant, and decoration is never in the way.</summary>
    public static bool IsExact => AppHost.RemoteConfig.Get<bool>(Keys.NewCollisionObserver);

    /// <summary>Whether things hear themselves that they are tapped.</summary>
    public static bool IsHeardByThings => IsOld && !IsExact;

    static string Text => AppHost.RemoteConfig.Get<string>(Keys.InputVersion) ?? "";
}
