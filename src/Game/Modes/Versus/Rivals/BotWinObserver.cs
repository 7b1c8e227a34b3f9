namespace Code.Core.PvP;

/// <summary>
/// Notices when the rival has found everything. During a clip the player would not see the end: it is told a little after.
/// Whoever finds the last thing meanwhile has won, since only the first result that is told counts.
/// </summary>
public sealed class BotWinObserver(
    IAds ads,
    ILevel level,
    IBotTracker bot,
    PvPCoreConfig config,
    Prefs prefs,
    BotWinObserver.Settings settings
) : IBotWinObserver, IInitializable, IBeforeCurtainShown, IDisposable
{
    readonly CancellationTokenSource _life = new();

    public event Action? Win,
        PreWin;

    public void Initialize() => bot.UpdateScore += OnScore;

    /// <summary>Whoever has left cannot lose any more.</summary>
    public void BeforeCurtainShown()
    {
        bot.UpdateScore -= OnScore;
        _life.Cancel();
    }

    public void Dispose()
    {
        bot.UpdateScore -= OnScore;
        _life.CancelAndDispose();
    }

    void OnScore(int score)
    {
        if (score < level.GetAllItem().Count)
            return;
        bot.UpdateScore -= OnScore;
        PreWin?.Invoke();
        if (ads.IsAdActive)
            TellLaterAsync(_life.Token).Forget();
        else
            Tell();
    }

    async Task TellLaterAsync(CancellationToken ct)
    {
        await Step.Until(() => !ads.IsAdActive, ct);
        await Step.Delay((int)(settings.WinDelayAfterPause * 1000), ct);
        Tell();
    }

    void Tell()
    {
        if (level.GetHiddenItems().Count == 0)
            return;
        if (config.WithAI)
            prefs.IncreasePvPBotWin();
        Win?.Invoke();
    }

    public sealed class Settings
    {
        /// <summary>Seconds from the end of a clip to the rival's win.</summary>
        public float WinDelayAfterPause = 1;
    }
}
