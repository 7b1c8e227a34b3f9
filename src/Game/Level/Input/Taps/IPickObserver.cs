namespace Code.Logic;

/// <summary>Tells of finds and misses.</summary>
public interface IPickObserver
{
    /// <summary>An item was found. It has been saved and is no longer among the hidden ones.</summary>
    event Action<IPickableItem>? Pick;

    /// <summary>A tap on the picture, at this point of the screen, found nothing.</summary>
    event Action<Vector3>? Miss;
}
