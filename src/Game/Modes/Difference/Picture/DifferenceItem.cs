namespace Code.Difference;

/// <summary>A place where the pictures differ, and how it looks in each of them.</summary>
public sealed class DifferenceItem : Component
{
    /// <summary>Play while a hint points here.</summary>
    public ClipPlayer[] ShineAnimations = [];

    /// <summary>What can be tapped, in both pictures.</summary>
    public BoxCollider BoxCollider = null!;

    public SpriteRenderer Top = null!,
        Bottom = null!;

    public void PlayShine()
    {
        foreach (var shine in ShineAnimations)
            shine.Play();
    }

    public void StopShine()
    {
        foreach (var shine in ShineAnimations)
            shine.Rewind();
    }
}
