namespace Code.Logic;

/// <summary>Tells when found items have reached their cells.</summary>
public interface IItemPickAnimation
{
    /// <summary>Raised for each item when it lands.</summary>
    event Action<IPickableItem>? Complete;

    /// <summary>Ends when nothing flies any more, and nobody has stopped the flights for a while.</summary>
    Task WaitAllAnimation(CancellationToken ct);
}
