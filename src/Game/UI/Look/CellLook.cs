namespace Code.UI.Look;

/// <summary>One kind in the item bar: what is looked for, and how many of it are found.</summary>
public sealed class CellLook : Component
{
    static readonly Art.Halo Warm = new(),
        Cool = new() { Colour = Art.Palette.Sky };

    public Image Face = null!;

    /// <summary>Shows the item: its sprite, or a drawing.</summary>
    public Image Item = null!;

    public Label Count = null!;

    /// <summary>The pill on which the count stands.</summary>
    public SceneObject Pill = null!;

    public Image Tick = null!;

    public Image Halo = null!;

    /// <summary>All are found: the cell turns green, and a tick takes the place of the count.</summary>
    public bool IsComplete
    {
        get;
        set
        {
            field = value;
            Face.Art = new Drawn(new Art.Cell { Complete = value });
            Item.State = value ? ArtState.Disabled : ArtState.Normal;
            Item.Colour = Colour.White.Fade(value && Item.Art == null ? .55f : 1);
            Pill.IsActive = !value;
            Tick.Object.IsActive = value;
        }
    }

    /// <summary>Something is on its way to this cell.</summary>
    public bool IsTarget
    {
        get => Halo.Object.IsActive;
        set => Surround(value, Warm);
    }

    /// <summary>One thing of this kind is chosen, and its twin is looked for.</summary>
    public bool IsChosen
    {
        set => Surround(value, Cool);
    }

    void Surround(bool isMarked, Art.Halo rim) => (Halo.Art, Halo.Object.IsActive) = (new Drawn(rim), isMarked);
}
