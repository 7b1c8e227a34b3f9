using DayTime = Roamly.Illustration.DayTime;

namespace Code.Airplane;

/// <summary>
/// What lies behind the home screen, in the light of the hour: the harbour, and on the home tab nothing but the sky if the
/// configuration wants that.
/// </summary>
/// <param name="Guest">A boat that leaves the harbour when its place is needed.</param>
public sealed record BackgroundHandler(Scenery Harbour, Scenery Guest, Scenery Home)
{
    public IEnumerable<Scenery> All => Home == Harbour ? [Harbour, Guest] : [Harbour, Guest, Home];

    public static BackgroundHandler Build(SceneObject on, Daylight daylight)
    {
        var harbour = View(vista => At(daylight.Hour, vista));
        return new(
            harbour,
            View(_ => [Art.Sights.Afloat(968, 1482, 1.25f, Art.Palette.Sun, daylight.Hour)]),
            AppHost.RemoteConfig.Get<string>(Path.RemoteConfig.Keys.HomeBackground) switch
            {
                Path.RemoteConfig.HomeBackgroundVersion.Color => Sky(clouds: false),
                Path.RemoteConfig.HomeBackgroundVersion.Cloud => Sky(clouds: true),
                _ => harbour,
            }
        );

        Scenery Sky(bool clouds) => View(vista => Art.OpenSky.At(daylight.Hour, vista, clouds));

        Scenery View(Func<Art.Vista, IEnumerable<Art.BackdropLayer>> layers)
        {
            var view = on.Scenery(layers);
            daylight.Follow(view);
            view.Object.IsActive = false;
            return view;
        }
    }

    public static DayTime TimeAt(DateTime now) =>
        now.Hour switch
        {
            < 6 or >= 21 => DayTime.Night,
            < 10 => DayTime.Morning,
            < 17 => DayTime.Noon,
            _ => DayTime.Evening,
        };

    static IEnumerable<Art.BackdropLayer> At(DayTime time, Art.Vista vista) =>
        [
            .. Art.Backdrop.At(time, vista),
            .. Art.Backdrop.TownAt(time, vista),
            Art.Sights.Afloat(116, 1534, 1.5f, Art.Palette.Coral, time),
        ];
}
