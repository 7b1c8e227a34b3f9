namespace Code.Services.Postprocessing;

/// <summary>Whether the pictures of levels get a finish.</summary>
public interface IPostprocessingController
{
    event Action OnStateChanged;

    bool IsEnabled { get; }

    /// <summary>None while it is off.</summary>
    Finish? Profile { get; }
}

/// <summary>Switches the finish on when the configuration is there, if that wants it.</summary>
public sealed class PostprocessingController(PostprocessingController.Settings? settings)
    : IPostprocessingController,
        IInitializable,
        IDisposable
{
    readonly CancellationTokenSource _lifetimeCts = new();

    public event Action? OnStateChanged;

    public bool IsEnabled => Profile != null;

    public Finish? Profile { get; private set; }

    public void Initialize() => StartAsync(_lifetimeCts.Token).Forget();

    public void Dispose() => _lifetimeCts.CancelAndDispose();

    async Task StartAsync(CancellationToken ct)
    {
        await Step.Until(static () => AppHost.State == AppHostState.Initialized, ct);
        if (settings == null || !AppHost.RemoteConfig.Get<bool>(Path.RemoteConfig.Keys.IsPostprocessingEnabled))
            return;
        Profile = settings.Profile;
        OnStateChanged?.Invoke();
    }

    public sealed class Settings
    {
        /// <summary>Light of the late afternoon: a little warmer, a little stronger, and darker towards the corners.</summary>
        public Finish Profile = new(
            [1.08f, 0, 0, 0, 0, 0, 1.03f, 0, 0, -.01f, 0, 0, .96f, 0, -.01f, 0, 0, 0, 1, 0],
            vignette: .35f
        );
    }
}
