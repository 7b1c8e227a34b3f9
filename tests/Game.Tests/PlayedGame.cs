using System.Numerics;
using Code.Airplane;
using Roamly.Engine;
using Roamly.Tests;

namespace Code.Tests;

/// <summary>One start of the whole game, from its first picture on, with a player who knows where everything is.</summary>
sealed class PlayedGame : IDisposable
{
    /// <summary>The content of a program that was packed, if it is to be played instead of that of the build.</summary>
    static readonly string? Packed = Environment.GetEnvironmentVariable("ROAMLY_CONTENT");

    readonly string? _folder;

    /// <param name="folder">Where the player's data is kept from start to start.</param>
    /// <param name="content">The shipped content, if it is not that of the build.</param>
    /// <param name="clock">What the player's clock shows, if it matters.</param>
    /// <param name="server">What the computer can reach of the internet.</param>
    /// <param name="isNew">Whether the player has yet to be shown around at home and in other ways to play.</param>
    /// <param name="isFirstStart">Whether the game begins with the picture in which it is learned.</param>
    /// <param name="arguments">The words with which the program is started.</param>
    public PlayedGame(
        string? folder = null,
        int width = 1080,
        int height = 1920,
        string? content = null,
        GameModes? modes = null,
        string link = "",
        DateTime? clock = null,
        FileServer? server = null,
        bool isNew = false,
        bool isFirstStart = false,
        params string[] arguments
    )
    {
        _folder = folder;
        Host = new(width, height, folder);
        if (clock is { } now)
            Host.App.Clock.Today = () => now;
        if ((content ?? Packed) is { Length: > 0 } shipped)
            Host.App.Content.Shipped = shipped;
        (Host.App.Computer.LaunchAddress, Host.App.Computer.Arguments) = (link, arguments);
        server?.Connect(Host.App.Computer);
        if (!isFirstStart)
            FirstTrip.Take();
        if (!isNew && !isFirstStart)
            ShowAround(Host.App.Store);
        RoamlyGame.Start(modes);
        Host.RunUntil(() => Find<SceneContext>() != null && Find<BootScreen>() == null);
    }

    public HeadlessHost Host { get; }

    /// <summary>The windows that have opened over the level.</summary>
    public List<Window> Windows { get; } = [];

    bool IsHome => Get<IScene>().Active == SceneLoader.Name.Meta;

    /// <summary>The first one in any scene, or none.</summary>
    public T? Find<T>()
        where T : class => Host.App.World.Scenes.FindAll<T>(includeInactive: false).FirstOrDefault();

    /// <summary>A part of the scene, or a service.</summary>
    public T Get<T>()
        where T : class => Find<SceneContext>()!.Container.Resolve<T>();

    /// <summary>Plays the level at this place of the order, from when it takes taps.</summary>
    public void Play(int iter, Mode mode = default) => Play(iter, Get<GameModes>().For(mode));

    public void Play(int iter, GameMode mode)
    {
        var load = Get<ISceneLoader>().Load(Get<CoreConfig>().At(iter, mode));
        Host.RunUntil(() =>
            load.IsCompleted && (IsHome || Find<SceneContext>()?.Container.TryResolve<ICameraReader>()?.IsInitialize() == true)
        );
        Assert.False(IsHome, $"The level cannot be played: {Host.LastError}");
        Windows.Clear();
        Get<IWindowFactory>().OnWindowCreated += Windows.Add;
    }

    public void Tap(IPickableItem item) => Tap(((PickableItem)item).Collider.Transform.Position);

    /// <summary>Brings a point of the picture before the camera and taps it.</summary>
    public void Tap(Vector3 place)
    {
        var camera = Get<EnvironmentData>().GameplayCamera;
        Get<ICameraMover>().Move((place - camera.Transform.Position) with { Z = 0 });
        TapScreen(camera.WorldToScreen(place));
    }

    /// <summary>Taps a button in front of the level, once it is there.</summary>
    public void Tap(Button button)
    {
        Host.Run(60);
        TapScreen(Get<EnvironmentData>().UICamera.WorldToScreen(button.Transform.Position));
    }

    /// <summary>Ends it like a power cut: the next start finds what lies on the disk by now.</summary>
    public void Kill()
    {
        string file = System.IO.Path.Combine(_folder!, "saved.json");
        byte[] saved = File.ReadAllBytes(file);
        Dispose();
        File.WriteAllBytes(file, saved);
    }

    public void Dispose() => Host.Dispose();

    /// <summary>Nothing has to be introduced to this player any more.</summary>
    static void ShowAround(Store save)
    {
        foreach (string step in (string[])["play_tutor", "daily_collect_tutor"])
            save.Set(step, "complete");
        foreach (string step in (string[])["double_tutor", "bw_tutor"])
            save.Set(step, 99);
    }

    void TapScreen(Vector3 point) => Host.Tap(new(point.X, point.Y));
}
