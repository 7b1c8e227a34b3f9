namespace Code.Airplane;

/// <summary>
/// The journey from the place that was just won to the next one: the card celebrates, the next one comes and is unlocked, and the
/// button comes back. The player can only watch.
/// </summary>
public sealed class CompleteAnimation(
    IWindowFactory windows,
    IPlayFacade play,
    IWinStage cards,
    ICompleteReader reader,
    MetaConfig config,
    ISound sound,
    CompleteAnimation.Settings settings,
    Haste? haste
) : ICompleteAnimation, IInitializable, IMenuInitialize, IDisposable
{
    static readonly ContentReference StampSound = new("sounds/reward"),
        UnlockSound = new("sounds/unlock");

    readonly CancellationTokenSource _lifetime = new();
    SceneObject? _touchBlocker;

    public event Action? Completed;

    /// <summary>Behind the curtain, it goes back to the place that was won.</summary>
    public void Initialize()
    {
        if (!config.IsCompleteAnimation())
            return;
        cards.GoBackTo(config.GetCompleteLevel());
        play.GetAnimation().Rewind();
        _touchBlocker = windows.CreateWindow(Window.TouchBlocker, false);
    }

    public void MenuInitialize()
    {
        if (config.IsCompleteAnimation())
            PlayAsync(config.GetCompleteLevel(), _lifetime.Token).Forget();
        else
            haste?.End();
    }

    public void Dispose() => _lifetime.Cancel();

    async Task PlayAsync(int iter, CancellationToken ct)
    {
        try
        {
            await ShowAsync(iter, ct);
        }
        finally
        {
            // Whatever has gone wrong, the player must not stay locked out.
            if (!ct.IsCancellationRequested)
                Finish();
        }
    }

    async Task ShowAsync(int iter, CancellationToken ct)
    {
        LevelFacade won = await cards.GetLevel(iter, ct),
            next = await cards.GetLevel(iter + 1, ct);
        // After an earlier place that was left out, the next one is no news.
        bool opens = reader.IsUnlocked(iter + 1) && !reader.IsUnlocked(iter + 2) && !reader.IsCompleted(iter + 1);
        if (opens)
            next.AwaitUnlock();
        won.AwaitCelebration();
        won.MedalTab.InvokeMedalAnimation();
        await Step.Delay((int)(1000 * settings.CurtainDelay), ct);
        sound.Play(StampSound);
        won.Celebrate();
        await Step.Delay((int)(1000 * settings.DelayOnChangeLevel), ct);
        await cards.GoOn(ct);
        if (!opens)
            return;
        sound.Play(UnlockSound);
        if (next.Unlock() is { } unlock)
            await unlock.WaitForEnd(ct);
    }

    void Finish()
    {
        play.GetAnimation().Play();
        windows.CloseWindow(_touchBlocker!);
        cards.End();
        config.MarkWinAnimation();
        haste?.End();
        Completed?.Invoke();
    }

    /// <summary>Times in seconds.</summary>
    public sealed record Settings
    {
        /// <summary>Until enough of the curtain has gone.</summary>
        public float CurtainDelay = .55f;

        /// <summary>For the place that was won.</summary>
        public float DelayOnChangeLevel = 1;

        /// <summary>Slower than by hand, in shares of the way in a second.</summary>
        public float ScrollSpeed = 6;

        /// <summary>From one place to the next.</summary>
        public float MoveTime = .75f;
    }
}
