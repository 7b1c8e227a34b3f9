namespace Code.UI.Element;

/// <summary>A tab of the home screen: a button in the bar and a window.</summary>
/// <param name="Name">The id of its name.</param>
/// <param name="OpenFrom">
/// The key of the configuration that says after how many won levels it opens; 0 is after the tutorial, and less is always.
/// </param>
public sealed record NavigationTab(string ID, Window Window, Art.Icon Icon, Art.Panel Tile, string Name, string? OpenFrom = null)
{
    /// <summary>Where it stands in the bar: home 0, shop 1, daily 2, challenges 3, differences 4, versus 5.</summary>
    public required int Place { get; init; }
}
