namespace Code.Logic;

/// <summary>Tells of taps on things before everybody else hears of them, so that a pair is collected by then.</summary>
public interface IDoublePickObserver
{
    event Action<IPickableItem>? PrePick;

    /// <summary>Taps on this thing mean nothing any more.</summary>
    void UnsubscribeItem(IPickableItem item);
}
