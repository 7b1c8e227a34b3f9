namespace Code.Airplane;

/// <summary>The feasts for which the home screen has something for a while.</summary>
public enum Event
{
    None = 0,
    Christmas = 1,
    Advent = 2,
    Valentine = 3,
    Football = 4,
    Halloween = 5,
    Election = 6,
}
