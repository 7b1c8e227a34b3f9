namespace Code.Daily.Facades;

/// <summary>The sheet of a month, and the button that starts the chosen day.</summary>
public sealed class CalendarFacade : Component
{
    /// <summary>So far the parts rise to make room for a banner.</summary>
    const float SheetRise = 50,
        PlayRise = 100;

    public Button Play = null!,
        Previous = null!,
        Next = null!;

    /// <summary>The letters of the week.</summary>
    public Label[] DayLabels = [];

    /// <summary>The month and its year.</summary>
    public Label Label = null!;

    public IReadOnlyList<CellFacade> Cells = [];

    public RectTransform Sheet = null!,
        PlayPlace = null!;

    /// <summary>Six weeks move together, so that the sheet keeps its size.</summary>
    public int Weeks
    {
        set
        {
            for (int i = 0; i < Cells.Count; i++)
                Cells[i].Lay(i, value);
        }
    }

    public bool HasBanner
    {
        set
        {
            Sheet.AnchoredPosition = new(0, value ? SheetRise : 0);
            PlayPlace.AnchoredPosition = new(0, value ? PlayRise : 0);
        }
    }
}
