namespace Code.Core.Generation;

/// <summary>A place in the picture where any item looks right.</summary>
public sealed class SpawnPoint : Component
{
    public SortingLayer Layer;
    public int SortingOrder;

    /// <summary>The kind that it is kept for, if any.</summary>
    public string ID = "";

    /// <summary>The colour that things have in the light here.</summary>
    public Colour Light = Colour.White;

    /// <summary>What hides the feet of whatever stands here.</summary>
    public Scenery? Cover;

    /// <summary>A piece of the picture, and the place of its middle.</summary>
    public readonly record struct Scenery(Sprite Sprite, Vector3 Position);
}
