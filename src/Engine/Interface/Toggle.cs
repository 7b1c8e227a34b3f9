namespace Roamly.Engine;

/// <summary>A button that is on or off.</summary>
public class Toggle : Button
{
    /// <summary>Raised with the new value, also when code sets it.</summary>
    public event Action<bool>? Changed;

    public bool IsOn
    {
        get;
        set
        {
            if (field == value)
                return;
            field = value;
            Changed?.Invoke(value);
        }
    }

    protected override void Press()
    {
        if (IsLive && IsInteractable)
            IsOn = !IsOn;
        base.Press();
    }
}
