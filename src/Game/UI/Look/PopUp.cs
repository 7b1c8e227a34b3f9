namespace Code.UI.Look;

/// <summary>A window over dusk. It comes up when it appears, and leaves before it is closed.</summary>
public sealed class PopUp : Component
{
    const float DuskTime = .2f,
        LeaveTime = .16f;

    /// <summary>
    /// Seconds in which nobody can have read what a sudden window says, and between two taps of somebody who still hastens through the
    /// picture.
    /// </summary>
    const float Surprise = .8f,
        Haste = .45f;

    static readonly ContentReference CloseClip = new("sounds/window_close");

    IWindowFactory _factory = null!;
    ISound? _sound;
    bool _isLeaving;

    public CanvasGroup Dusk = null!;
    public WindowLook Window = null!;
    public ContentReference OpenClip = new("sounds/window_open");

    /// <summary>Whether it stays out of sight until it is called in. All hits are its own already.</summary>
    public bool IsWaiting;

    /// <summary>Whether it comes while the player taps on the picture: such taps choose nothing.</summary>
    public bool IsSudden;

    /// <summary>Calls in a window that waits, as for the curtain.</summary>
    public void Enter()
    {
        if (!IsWaiting)
            return;
        IsWaiting = false;
        Window.Object.IsActive = true;
        _sound?.Play(OpenClip);
        Open();
    }

    /// <summary>
    /// Lets it go. What follows is called when it has been closed, unless somebody else has closed it meanwhile; a second call does
    /// nothing.
    /// </summary>
    public void Close(Action? then = null)
    {
        if (_isLeaving)
            return;
        _isLeaving = true;
        SecondTap.Catch();
        _sound?.Play(CloseClip);
        Dusk.FadeTo(0, LeaveTime);
        Window
            .Leave()
            .Of(this)
            .Then(() =>
            {
                _factory.CloseWindow(Object);
                then?.Invoke();
            });
    }

    /// <summary>Lets it go with an answer that holds at once.</summary>
    public void Answer(Action? answer)
    {
        if (_isLeaving)
            return;
        answer?.Invoke();
        Close();
    }

    protected override void OnEnabled()
    {
        if (!IsWaiting)
        {
            Open();
            return;
        }
        Dusk.Alpha = 0;
        Window.Object.IsActive = false;
    }

    void Open()
    {
        SecondTap.Catch();
        Dusk.FadeTo(1, DuskTime).From(0);
        Window.Open();
        if (!IsSudden)
            return;
        SecondTap.CatchMore();
        LetReadAsync(Window.Object.Get<CanvasGroup>()!).Forget();
    }

    static async Task LetReadAsync(CanvasGroup window)
    {
        window.TakesHits = false;
        double end = Time.RealNow + Surprise;
        do
        {
            await Step.NextFrame();
            if (App.Current.Input.PointerEvents.Any(static happened => happened.Change == PointerChange.Pressed))
                end = Math.Max(end, Time.RealNow + Haste);
        } while (Time.RealNow < end);
        window.TakesHits = true;
    }

    void Construct(IWindowFactory factory, ISound? sound)
    {
        (_factory, _sound) = (factory, sound);
        if (!IsWaiting)
            sound?.Play(OpenClip);
    }
}
