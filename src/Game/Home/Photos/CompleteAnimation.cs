using Code.Menu;
using Code.Services.Addressables;
using Code.Services.Audio;
using Code.UI.Windows;

namespace Code.Airplane;

/// <summary>
/// The journey from the place that was just won to the next one: the photo gets its stamp, the carousel moves on, and the next
/// photo is unlocked. The player can only watch.
/// </summary>
public sealed class CompleteAnimation(
    IWindowFactory windows,
    PlayHomePhotoFacade play,
    IScroll scroll,
    ICompleteReader reader,
    MetaConfig config,
    Pager pager,
    ISound sound,
    Haste? haste
) : ICompleteAnimation, IInitializable, IMenuInitialize, IDisposable
{
    const int CurtainDelay = 550,
        DelayOnChangeLevel = 1000,
        MoveTime = 750;

    /// <summary>Slower than by hand, in shares of the way in a second.</summary>
    const float ScrollSpeed = 6;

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
        scroll.Update = false;
        pager.StartingPage = config.GetCompleteLevel();
        pager.MoveToStartingPage();
        play.Hide();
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
        float speed = pager.TransitionSpeed;
        try
        {
            await ShowAsync(iter, ct);
        }
        finally
        {
            // Whatever has gone wrong, the player must not stay locked out.
            if (!ct.IsCancellationRequested)
            {
                pager.TransitionSpeed = speed;
                Finish();
            }
        }
    }

    async Task ShowAsync(int iter, CancellationToken ct)
    {
        LevelHomePhotoFacade won = await scroll.GetLevel(iter, ct),
            next = await scroll.GetLevel(iter + 1, ct);
        bool opens = reader.IsUnlocked(iter + 1) && !reader.IsCompleted(iter + 1);
        next.SetReached(!opens);
        won.Stamp.Object.IsActive = false;
        won.Medals.InvokeMedalAnimation();
        await Step.Delay(CurtainDelay, ct);
        sound.Play(StampSound);
        won.Animation.Stamp();
        await Step.Delay(DelayOnChangeLevel, ct);
        pager.TransitionSpeed = ScrollSpeed;
        pager.Next();
        await Step.Delay(MoveTime, ct);
        if (!opens)
            return;
        sound.Play(UnlockSound);
        await next.Animation.Unlock().WaitForEnd(ct);
    }

    void Finish()
    {
        play.Appear();
        windows.CloseWindow(_touchBlocker!);
        scroll.Update = true;
        config.MarkWinAnimation();
        haste?.End();
        Completed?.Invoke();
    }
}
