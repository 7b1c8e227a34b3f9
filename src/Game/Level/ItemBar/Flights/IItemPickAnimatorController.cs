namespace Code.Logic;

/// <summary>Lets found items fly into their cells.</summary>
public interface IItemPickAnimatorController
{
    void Play();

    /// <summary>Finds start no flights any more; those in the air go on.</summary>
    void Stop();

    /// <summary>Starts a flight, also while stopped.</summary>
    void PickItem(IPickableItem item);
}
