namespace Code.Tutorial;

/// <summary>Leads the player to one thing and waits until it is found.</summary>
public interface IItemSelecter
{
    /// <param name="onComplete">Called once, when it is found and the level is free again.</param>
    /// <param name="localizationKey">What the guide says; without it, what she says of the very first thing.</param>
    void Play(IPickableItem item, Action? onComplete, string? localizationKey);
}
