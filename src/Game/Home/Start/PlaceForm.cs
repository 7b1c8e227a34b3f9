namespace Code.Airplane;

/// <summary>One way to play a place, and what the player has done there.</summary>
/// <param name="Look">By which the player knows it: its colour, its icon, its medal.</param>
/// <param name="Progress">Where its finds are kept.</param>
public sealed record PlaceForm(Art.Mode Look, PlaceRequest Request, IProgress Progress)
{
    public bool IsWon => Record is { } record && record.Loop >= Request.Loop;

    /// <summary>What the play under way has found. Who has won the place may be in the middle of the next one.</summary>
    public int Found => Record?.FindsIn(Request.Loop).Count ?? 0;

    ProgressData? Record => Progress.TryGetData(Request.ID, out var record) ? record : null;

    /// <summary>How many things were found, and how many there are.</summary>
    public (int Found, int All) CountIn(LevelPackData pack)
    {
        int all = Look == Art.Mode.Double ? pack.CountInPairs : pack.CountIn(Request.Level);
        return (IsWon ? all : Math.Min(all, Found), all);
    }
}
