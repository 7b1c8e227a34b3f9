namespace Code.Airplane;

/// <summary>Lets the list of cards begin further down while the row of an event stands above it.</summary>
public sealed class CardsBelowEvent : Component
{
    bool _isThere;

    public Transform Events = null!;

    public RectMask View = null!;

    public GridLayout Cards = null!;

    /// <summary>How much of the list it takes.</summary>
    public float Room;

    protected override void OnUpdate()
    {
        if (Events.Children.Count > 0 == _isThere)
            return;
        _isThere = !_isThere;
        View.Inset = View.Inset with { Top = _isThere ? Room : 0 };
        Cards.Padding = Cards.Padding with { Top = Cards.Padding.Top + (_isThere ? Room : -Room) };
    }
}
