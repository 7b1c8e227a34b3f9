namespace Code.Core.Coins;

/// <summary>Shows the player that coins come in.</summary>
public interface ICoinCollectAnimator
{
    /// <summary>Lets coins fly from one icon to another, where each adds 1 to the counter. Ends when all have arrived.</summary>
    /// <param name="before">What the counter shows at the beginning.</param>
    Task Animation(Image from, Image to, Label text, int before, int count, CancellationToken ct);
}
