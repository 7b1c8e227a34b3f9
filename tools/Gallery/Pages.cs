/*
 * Ties each page's title and icon to the method that fills it. Building is put off: the table
 * holds delegates, so a page's content comes into being only when its Build is invoked with the
 * scene object to fill.
 */
using Roamly.Gallery.Showing;

namespace Roamly.Gallery;

/// <summary>
/// Titles need not match class names: "Fields" leads to Inputs, and "The guide" to Guides.
/// </summary>
static class Pages
{
    /// <summary>
    /// Creating the array runs none of the Build methods. Icons may repeat, as Compass does for
    /// Places and Spotlight, so an icon can't tell pages apart; the titles are distinct.
    /// </summary>
    public static readonly Page[] All =
    [
        new("Buttons", Art.Icons.Play, Buttons.Build),
        new("Fields", Art.Icons.Pencil, Inputs.Build),
        new("Letters", Art.Icons.Language, Letters.Build),
        new("Windows", Art.Icons.Paper, Windows.Build),
        new("Breaks", Art.Icons.Shield, Breaks.Build),
        new("Panels", Art.Icons.Classic, Panels.Build),
        new("Bars and pills", Art.Icons.Coin, Bars.Build),
        new("Items and photos", Art.Icons.Magnifier, Photos.Build),
        new("Forms", Art.Icons.Bigger, Forms.Build),
        new("Lists", Art.Icons.Map, Lists.Build),
        new("Places", Art.Icons.Compass, Places.Build),
        new("Calendar", Art.Icons.Daily, Calendar.Build),
        new("Lucky wheel", Art.Icons.Wheel, Wheel.Build),
        new("Icons", Art.Icons.Star, Icons.Build),
        new("Motion", Art.Icons.Timer, Motions.Build),
        new("Helpers", Art.Icons.Magnet, Helpers.Build),
        new("Flights", Art.Icons.Person, Flights.Build),
        new("Sounds", Art.Icons.Music, Sounds.Build),
        new("Sprites", Art.Icons.Eye, Sprites.Build),
        new("Moments of joy", Art.Icons.Trophy, Joy.Build),
        new("Spotlight", Art.Icons.Compass, Spotlights.Build),
        new("The guide", Art.Gestures.Hand, Guides.Build),
        new("Lessons", Art.Gestures.Click, Lessons.Build),
        new("Versus", Art.Icons.Versus, Versus.Build),
        new("Differences", Art.Icons.Difference, Differences.Build),
        new("Challenges", Art.Icons.Challenges, Challenges.Build),
        new("Scenery", Art.Icons.Cloud, Sceneries.Build),
    ];
}
