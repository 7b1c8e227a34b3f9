namespace Code.Tutorial;

/// <summary>
/// A window that lets one control of the screen behind lie in the light. It borrows the control, which stays where the player
/// knows it, and gives it back. Whatever else is pressed ends it.
/// </summary>
public abstract class PointerFacade : Component
{
    const float FirstWidth = 900,
        CloseTime = .6f,
        SignTime = .25f;

    IWindowFactory _windows = null!;
    RectTransform? _control;
    Transform? _home;
    int _order;

    /// <summary>Receives the control.</summary>
    public RectTransform Root = null!;

    public GuideLight Light = null!;

    /// <summary>What stands around the control, in front of it.</summary>
    public RectTransform Signs = null!;

    /// <summary>Everything but the control.</summary>
    public Button Beside = null!;

    /// <summary>From now on nothing but this can be pressed.</summary>
    public void Take(RectTransform control)
    {
        (_control, _home, _order) = (control, control.Parent, control.Index);
        if (_home is RectTransform home)
            (Root.Pivot, Root.Size) = (home.Pivot, home.Size);
        Root.Position = _home!.Position;
        control.SetParent(Root);
        Light.Object.IsActive = Light.Dusk.Enabled = Signs.Object.IsActive = Beside.IsInteractable = false;
    }

    /// <summary>Shines when the player has seen where they are.</summary>
    public void ShineAfter(float seconds) => new Sequence().Wait(seconds).Of(this).Then(Shine);

    /// <summary>The dusk falls, and the light closes around the control.</summary>
    public void Shine()
    {
        Light.Object.IsActive = Light.Dusk.Enabled = Signs.Object.IsActive = Beside.IsInteractable = true;
        Light.Follow(_control!);
        Light.Close(FirstWidth, CloseTime);
        Signs.ScaleTo(1, SignTime).From(Vector3.Zero).With(Ease.Back).Delay(CloseTime);
    }

    /// <summary>The control goes back to its place first. A second call does nothing.</summary>
    public void Close()
    {
        if (!this.Exists())
            return;
        if (_control.Exists() && _home.Exists())
        {
            _control.SetParent(_home);
            _control.Index = _order;
        }
        _windows.CloseWindow(Object);
    }

    protected override void OnLateUpdate() => Signs.AnchoredPosition = Light.Rect.AnchoredPosition;

    void Construct(IWindowFactory windows) => _windows = windows;
}

/// <summary>Points at the button that starts a place.</summary>
public sealed class PlayTutorFacade : PointerFacade;

/// <summary>Points at the tab of the daily pictures.</summary>
public sealed class DailyTutorFirstFacade : PointerFacade;

/// <summary>Points at the button that starts the picture of a day.</summary>
public sealed class DailyTutorFacade : PointerFacade;
