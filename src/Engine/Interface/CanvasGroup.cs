namespace Roamly.Engine;

/// <summary>Fades everything below it as one.</summary>
public sealed class CanvasGroup : Component
{
    public float Alpha
    {
        get;
        set
        {
            field = value;
            Object?.World.Moved();
        }
    } = 1;

    /// <summary>Whether pointers meet anything below it.</summary>
    public bool TakesHits { get; set; } = true;
}
