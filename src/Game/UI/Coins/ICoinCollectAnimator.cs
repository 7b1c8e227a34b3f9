namespace Code.Core.Coins;

/// <summary>Shows the player that coins come in.</summary>
public interface ICoinCollectAnimator
{
    /// <summary>Lets coins fly from one icon to another, where each adds 1 to the counter. Ends when all have arrived.</summary>
    Task Animation(Image from, Image to, Label text, int count, CancellationToken ct);
}
