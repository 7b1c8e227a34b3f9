namespace Roamly.Engine;

/// <summary>Can be pressed. How it looks is up to others, who follow its state.</summary>
public class Button : Component, IPointerEnter, IPointerExit, IPointerDown, IPointerUp, IPointerClick, ISubmit
{
    bool _held,
        _left;

    /// <summary>Raised when it is released, or by <see cref="Click"/>.</summary>
    public event Action? Clicked;

    /// <summary>Raised when it looks different now.</summary>
    public event Action? StateChanged;

    public ArtState State { get; private set; }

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
        (_held, _left) = (true, false);
        Refresh();
    }

    public virtual void OnPointerUp(PointerData pointer)
    {
        _held = false;
        Refresh();
    }

    public virtual void OnPointerEnter(PointerData pointer)
    {
        _left = false;
        Refresh();
    }

    public virtual void OnPointerExit(PointerData pointer)
    {
        _left = true;
        Refresh();
    }

    public virtual void OnPointerClick(PointerData pointer) => Press();

    public virtual void OnSubmit() => Press();

    protected internal override void OnDisabled()
    {
        _held = false;
        Refresh();
    }

    /// <summary>What a click by the player does.</summary>
    protected virtual void Press()
    {
        if (IsLive && IsInteractable)
            Click();
    }

    void Refresh()
    {
        var state =
            !IsInteractable ? ArtState.Disabled
            : _held && !_left ? ArtState.Pressed
            : ArtState.Normal;
        if (state == State)
            return;
        State = state;
        StateChanged?.Invoke();
    }
}
