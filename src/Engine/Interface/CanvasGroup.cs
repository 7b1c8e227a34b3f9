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
            World.Changed();
        }
    } = 1;
}
