namespace Code;

/// <summary>Hears taps on the collider of its object.</summary>
public sealed class ClickObserver : Component, IPressTarget
{
    static readonly Vector2 Nowhere = new(float.NegativeInfinity);

    Vector2 _startPosition;

    /// <summary>Otherwise somebody else looks what lies under a tap.</summary>
    public bool HearsPresses;

    /// <summary>
    /// Told whether the pointer was over the interface, or has travelled: then it means nothing to the picture.
    /// </summary>
    public event Action<bool>? Click;

    /// <summary>A tap that somebody else has checked.</summary>
    public void Clicked() => Click?.Invoke(false);

    void IPressTarget.OnPointerPressed()
    {
        var touch = App.Current.Input.Touches[0];
        _startPosition = touch.IsOver ? Nowhere : touch.Position;
    }

    void IPressTarget.OnPointerReleased()
    {
        if (HearsPresses)
            Click?.Invoke(IsOverUI());
    }

    bool IsOverUI()
    {
        var input = App.Current.Input;
        if (input.Touches.Count == 0)
            return false;
        var way = Vector2.Abs(input.Touches[0].Position - _startPosition);
        return way.X >= Constant.ClickTolerance || way.Y >= Constant.ClickTolerance || input.IsCovered(input.Touches[0].Position);
    }
}
