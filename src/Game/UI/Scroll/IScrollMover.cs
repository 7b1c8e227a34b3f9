namespace Code.UI.Scroll;

/// <summary>Brings one of the elements to the middle.</summary>
public interface IScrollMover
{
    /// <param name="offset">More than 0 leads to what comes later.</param>
    void MoveLong(float offset);

    /// <inheritdoc cref="MoveLong"/>
    void MoveToNext(float offset);

    void MoveToCurrent();
}
