namespace Code.Core.Generation;

/// <summary>A tile of a match's level: its picture, and where things may lie in it.</summary>
public sealed class TileFacade : Component
{
    /// <summary>Behind all that stands in the pictures.</summary>
    const int Ground = -10001;

    public VariantFacade[] Variants = [];
    public SpawnPoint[] Points = [];
    public SpriteRenderer[] Backgrounds = [];

    /// <summary>The one that this level shows.</summary>
    public VariantFacade? ActiveVariant { get; private set; }

    public IEnumerable<SpawnPoint> ActivePoints => Points.Concat(ActiveVariant?.Points ?? []);

    public void Show(VariantFacade variant)
    {
        ActiveVariant = variant;
        variant.Object.IsActive = true;
    }

    public void SetLayer(SortingLayer layer)
    {
        foreach (var background in Backgrounds)
            (background.SortingLayer, background.SortingOrder) = (layer, Ground);
        foreach (var point in Points.Concat(Variants.SelectMany(variant => variant.Points)))
            point.Layer = layer;
    }

    /// <summary>Lies down in a slot, at the corner that the slot wants if it was made for another size.</summary>
    public void LieIn(SpawnTile slot)
    {
        Transform.SetParent(slot.Root);
        Transform.LocalPosition = Vector3.Zero;
        if (slot.Anchor == Anchor.Center)
            return;
        var all = new Bounds();
        foreach (var background in Backgrounds)
            all.Enclose(background.Bounds);
        var more = (all.Size - slot.Perfect.Size) / 2;
        var aside = slot.Anchor == Anchor.UpperLeft ? new Vector3(more.X, -more.Y, 0) : new Vector3(-more.X, more.Y, 0);
        Transform.LocalPosition = aside - Backgrounds[0].Transform.LocalPosition;
    }
}
