using DayTime = Roamly.Illustration.DayTime;

namespace Code.Airplane;

/// <summary>The harbour behind the home screen, in the light of the hour.</summary>
static class BackgroundHandler
{
    public static DayTime TimeAt(DateTime now) =>
        now.Hour switch
        {
            < 6 or >= 21 => DayTime.Night,
            < 10 => DayTime.Morning,
            < 17 => DayTime.Noon,
            _ => DayTime.Evening,
        };

    public static IEnumerable<Art.BackdropLayer> At(DayTime time, Art.Vista vista) =>
        [
            .. Art.Backdrop.At(time, vista),
            .. Art.Backdrop.TownAt(time, vista),
            Art.Sights.Afloat(116, 1534, 1.5f, Art.Palette.Coral, time),
            Art.Sights.Afloat(968, 1482, 1.25f, Art.Palette.Sun, time),
        ];
}
