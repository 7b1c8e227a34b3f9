namespace Roamly.Engine;

/// <summary>
/// Can be pressed. How it looks is up to others, who follow its state. However many fingers press it, it answers the last one,
/// and once in a frame: nobody starts the same thing twice.
/// </summary>
public class Button : Component, IPointerEnter, IPointerExit, IPointerDown, IPointerUp, IPointerClick, ISubmit
{
    /// <summary>
    /// A bit for each pointer that was pressed on it: those that are still over it, and those that have left it.
    /// </summary>
    int _held,
        _left;

    int _lastPress = -1;

    /// <summary>Raised when it is released, or by <see cref="Click"/>.</summary>
    public event Action? Clicked;

    /// <summary>Raised when it looks different now.</summary>
    public event Action? StateChanged;

    public ArtState State { get; private set; }

    /// <summary>Whether the mouse is on it. Fingers don't hover.</summary>
    public bool IsHovered { get; private set; }

    public bool IsInteractable
    {
        get;
        set
        {
            field = value;
            Refresh();
        }
    } = true;

    /// <summary>Does what a click does, whatever the state.</summary>
    public void Click() => Clicked?.Invoke();

    public void RemoveAllListeners() => Clicked = null;

    public virtual void OnPointerDown(PointerData pointer)
    {
        _held |= 1 << pointer.Id;
        Refresh();
    }

    public virtual void OnPointerUp(PointerData pointer)
    {
        _held &= ~(1 << pointer.Id);
        _left &= ~(1 << pointer.Id);
        Refresh();
    }

    public virtual void OnPointerEnter(PointerData pointer)
    {
        Pass(pointer, ref _left, ref _held);
        Hover(pointer, true);
    }

    public virtual void OnPointerExit(PointerData pointer)
    {
        Pass(pointer, ref _held, ref _left);
        Hover(pointer, false);
    }

    public virtual void OnPointerClick(PointerData pointer)
    {
        if (_held == 0)
            PressOnce();
    }

    public virtual void OnSubmit() => PressOnce();

    protected internal override void OnDisabled()
    {
        _held = _left = 0;
        IsHovered = false;
        Refresh();
    }

    /// <summary>What a click by the player does.</summary>
    protected virtual void Press()
    {
        if (IsLive && IsInteractable)
            Click();
    }

    void PressOnce()
    {
        if (_lastPress == Time.Frame)
            return;
        _lastPress = Time.Frame;
        Press();
    }

    void Pass(PointerData pointer, ref int from, ref int to)
    {
        int bit = from & 1 << pointer.Id;
        from &= ~bit;
        to |= bit;
        Refresh();
    }

    void Hover(PointerData pointer, bool isOn)
    {
        if (pointer.Id != Pointer.Mouse)
            return;
        IsHovered = isOn;
        StateChanged?.Invoke();
    }

    void Refresh()
    {
        var state =
            !IsInteractable ? ArtState.Disabled
            : _held != 0 ? ArtState.Pressed
            : ArtState.Normal;
        if (state == State)
            return;
        State = state;
        StateChanged?.Invoke();
    }
}
