namespace Code.UI.Element;

/// <summary>Shows how near the end was: a bar that fills up with a pointer above it, and what is left to find.</summary>
public sealed class CoreNoLifeProgress : Component
{
    /// <summary>So few things are missing that it is worth saying.</summary>
    public int Few = 15;

    /// <summary>None if a window shows in another way what is found.</summary>
    public BarLook? Bar;

    /// <summary>Stands above the beginning of the bar, with the number of found things on it.</summary>
    public RectTransform? Pointer;
    public Label? Count;

    public Label Heading = null!,
        Left = null!;

    /// <summary>The id of what the heading asks when more is missing.</summary>
    public string Question = "";

    /// <summary>Hangs the bar and its pointer here.</summary>
    public void AddBar(Place place)
    {
        Bar = Object.Bar(place, 0, colour: Art.Palette.Sun);
        var pointer = Object.Image(new Art.Pointer(), place.Left, place.Top - 38);
        Pointer = pointer.Rect;
        Count = pointer.Object.Label(Words.Plain(""), place.Left, place.Top - 49, 36, colour: Art.Palette.Cream, room: 120);
    }

    public void Construct(ILevel level, ILocalization texts)
    {
        int all = level.GetAllItem().Count,
            hidden = level.Left;
        texts.Write(Heading, hidden <= Few ? "ui_so_close" : Question);
        texts.Write(Left, hidden <= Few ? "ui_things_left" : "ui_many_things_left", hidden);
        if (Bar == null || Pointer == null || Count == null)
            return;
        float share = all > 0 ? (all - hidden) / (float)all : 0;
        Count.Text = $"{all - hidden}/{all}";
        Bar.GrowTo(share);
        Pointer.MoveAnchoredXTo(Pointer.AnchoredPosition.X + share * Bar.Rect.Width, BarLook.GrowTime).With(Ease.Out);
    }
}
