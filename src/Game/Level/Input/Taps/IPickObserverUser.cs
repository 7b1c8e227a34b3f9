namespace Code.Logic;

/// <summary>Lets hints and tutorials hold back finds and make them.</summary>
public interface IPickObserverUser
{
    void Play();

    void Stop();

    /// <summary>Finds this item as if it had been tapped.</summary>
    void PickObject(IPickableItem item);
}
