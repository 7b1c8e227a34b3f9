namespace Code.Core;

/// <summary>
/// Celebrates a won level on the item bar: the cells beat, chimes run along them and grow louder, and then the window opens.
/// </summary>
public class WinAnimator(
    IItemPickAnimation itemPickAnimation,
    IWinObserver winObserver,
    IScrollBar scrollBar,
    ISound sound,
    ISoundEditor soundEditor,
    IWindowFactory windowFactory,
    WinAnimator.Settings settings,
    bool paysCoins
) : ILifecycle
{
    readonly Window _winScreen = paysCoins ? settings.WinWithCoin : settings.Win;
    Sequence? _sequence;
    CancellationTokenSource? _lifeCTS;

    public void Play()
    {
        _lifeCTS = new();
        winObserver.Win += OnWin;
    }

    public void Stop()
    {
        winObserver.Win -= OnWin;
        soundEditor.SetVolume(1);
        _sequence?.Kill();
        _lifeCTS?.CancelAndDispose();
        _lifeCTS = null;
    }

    protected virtual void ScrollBarAnimation()
    {
        var cells = scrollBar.GetTransform().Children;
        if (cells.Count == 0)
        {
            OpenWindow();
            return;
        }
        _sequence = new();
        for (int i = 0; i < cells.Count; i++)
        {
            var cell = cells[i];
            float volume = float.Lerp(settings.MinVolume, settings.MaxVolume, i / (float)cells.Count);
            _sequence
                .Insert(
                    settings.ScrollDelay,
                    cell.ScaleTo(settings.ScrollAmplitude, settings.ScrollDuration).With(Ease.Soft).Repeat(Loop.YoYo, 2)
                )
                .Call(i * settings.ScrollDelay, () => Chime(cell, volume));
        }
        float way = MathF.Max(0, settings.ScrollDelay * cells.Count - settings.ScrollDuration);
        _sequence
            .Call(settings.RootDelay, () => scrollBar.MoveRoot(cells[^1], way))
            .Call(settings.ScrollDelay + 2 * settings.ScrollDuration, OpenWindow);
    }

    protected void OpenWindow()
    {
        if (settings.ClosesOthers)
            windowFactory.CloseAll();
        windowFactory.CreateWindow(_winScreen, includeSafeArea: false);
    }

    void OnWin()
    {
        winObserver.Win -= OnWin;
        CelebrateAsync(_lifeCTS!.Token).Forget();
    }

    async Task CelebrateAsync(CancellationToken ct)
    {
        await itemPickAnimation.WaitAllAnimation(ct);
        ScrollBarAnimation();
    }

    void Chime(Transform cell, float volume)
    {
        cell.Object.Get<IItemUI>()!.CreateCompleteFX();
        soundEditor.SetVolume(volume);
        sound.Play(settings.CompleteClip);
    }

    public sealed class Settings
    {
        /// <summary>Seconds in which the cells swell, and shrink again, and how large they get.</summary>
        public float ScrollDuration = .25f,
            ScrollAmplitude = 1.2f;

        /// <summary>Seconds before the cells beat, and from one chime to the next.</summary>
        public float ScrollDelay = .1f;

        /// <summary>Seconds before the bar scrolls to its end.</summary>
        public float RootDelay = .2f;

        /// <summary>Between these the chimes grow louder.</summary>
        public float MinVolume = .6f,
            MaxVolume = 1;

        public ContentReference CompleteClip = new("sounds/win_cell");

        public Window Win = Window.Win,
            WinWithCoin = Window.WinWithCoin;

        /// <summary>
        /// Whether other windows close first: a question may have come up while a magnet was winning, and would shine through.
        /// </summary>
        public bool ClosesOthers;
    }
}
