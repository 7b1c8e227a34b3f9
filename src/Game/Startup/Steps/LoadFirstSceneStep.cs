using System.Text.RegularExpressions;

namespace Code.Bootstrap;

/// <summary>
/// Shows the first scene: the level that a link names, the one in which a new player learns the game, or the home screen.
/// </summary>
public sealed partial class LoadFirstSceneStep(
    CoreConfig order,
    GameModes modes,
    IProgress journey,
    ISceneLoader sceneLoader,
    IStartupStatistics statistics,
    ContextParentsSetuper contextParentsSetuper,
    Prefs prefs,
    LoadFirstSceneStep.Settings settings
) : IBootstrapStep
{
    const string IdKey = "ID",
        ModeKey = "Mode";

    public bool CreateSubcontainer => false;

    public async Task RunAsync(Container container, CancellationToken ct, IProgress<float>? progress)
    {
        progress?.Report(0);
        contextParentsSetuper.AddParentContainerForScenes(container);
        string? address = App.Current.Computer.LaunchAddress;
        // Without a first level that teaches the game, there is nothing to wait for.
        if (!AppHost.RemoteConfig.Get<bool>(Path.RemoteConfig.Keys.IsShowIntroLevel))
            prefs.PutOffTutorial();
        try
        {
            var level = FindLinkLevel() ?? FindTutorial();
            await (level != null ? sceneLoader.SilenceLoad(level, progress) : sceneLoader.SilenceLoadMenu(progress));
        }
        catch (Exception error) when (error is not OperationCanceledException)
        {
            Log.Error($"The first scene cannot be shown: {error}");
            prefs.PutOffTutorial();
            // Behind the curtain the loader knows a way out of every trouble.
            await sceneLoader.LoadMenu();
        }
        ct.ThrowIfCancellationRequested();
        statistics.TrackStartupComplete();
        PelloqManager.Instance.ApplicationLoaded();
        App.Current.Computer.Called += FollowLink;
        // Whoever has clicked on another link while the first scene came wants to go there.
        if (App.Current.Computer.LaunchAddress != address)
            FollowLink();
        progress?.Report(1);
    }

    /// <summary>The arguments of an address as they stand there. Of one that is named twice the first counts.</summary>
    public static IReadOnlyDictionary<string, string> DeepLinkParse(string? address)
    {
        var arguments = new Dictionary<string, string>();
        if (Uri.TryCreate(address, UriKind.Absolute, out var uri))
            foreach (Match argument in Argument().Matches(uri.PathAndQuery))
                arguments.TryAdd(argument.Groups[1].Value, argument.Groups[2].Value);
        return arguments;
    }

    /// <summary>The game runs, and somebody has clicked on a link to another level.</summary>
    void FollowLink()
    {
        if (FindLinkLevel() is { } level)
            sceneLoader.Load(level).Forget();
    }

    LevelRequest? FindLinkLevel()
    {
        var link = DeepLinkParse(App.Current.Computer.LaunchAddress);
        if (
            !link.TryGetValue(IdKey, out string? id)
            || !link.TryGetValue(ModeKey, out string? scene)
            || order.GetLevel(id) is not { } level
        )
            return null;
        var wanted = modes.All.FirstOrDefault(mode => mode.IsLinked && mode.Scene.ToString() == scene);
        return order.Visit(level, wanted, journey.GetIter());
    }

    LevelRequest? FindTutorial() => prefs.IsCompletedAllTutorial() ? null : TutorialMode.Request(settings.TutorialLevel);

    [GeneratedRegex(@"[?&](\w[\w.]*)=([^?&]+)")]
    private static partial Regex Argument();

    public sealed class Settings
    {
        public LevelDescriptor TutorialLevel = new()
        {
            UID = "ch_platform",
            ID = "ch_platform",
            DisplayedName = "ch_platform",
            Level = new("levels/ch_platform"),
            ItemsCount = 9,
        };
    }
}
