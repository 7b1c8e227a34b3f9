using System.Reflection;

namespace Code.Utility;

/// <summary>
/// Commands for the developer's console: all public methods with a <see cref="CommandAttribute"/>. They find what they need in
/// the scene that is on the screen, so each works where that is bound.
/// </summary>
public abstract class ConsoleCommands
{
    public IEnumerable<ConsoleCommand> All =>
        from method in GetType().GetMethods(BindingFlags.Instance | BindingFlags.Public)
        let about = method.GetCustomAttribute<CommandAttribute>()
        where about != null
        select new ConsoleCommand(about, method, this);

    public static Container GetContainer() =>
        App.Current.World.Scenes.Active.FindFirstObjectInRoots<SceneContext>()?.Container
        ?? throw new InvalidOperationException("There is no scene yet.");

    protected static T Get<T>()
        where T : class => GetContainer().Resolve<T>();

    /// <summary>Plays a place of the journey in some mode.</summary>
    protected static void Load(GameMode mode, string uid)
    {
        var order = Get<CoreConfig>();
        if (order.GetLevelByUid(uid) is { } level)
            Get<ISceneLoader>().Load(order.Visit(level, mode, Get<IProgress>().GetIter())).Forget();
        else
            Log.Warning($"There is no place '{uid}'.");
    }
}
