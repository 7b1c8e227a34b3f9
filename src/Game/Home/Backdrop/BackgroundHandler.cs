using Code.Data;
using Mirvane.Foundation;
using Mirvane.Foundation.RemoteConfig;
using DayTime = Roamly.Illustration.DayTime;

namespace Code.Airplane;

/// <summary>
/// What lies behind the home screen, in the light of the hour: the harbour, and on the home tab nothing but the sky if the
/// configuration wants that.
/// </summary>
public sealed class BackgroundHandler
{
    public BackgroundHandler(SceneObject on, Daylight daylight)
    {
        Harbour = Build(vista => At(daylight.Hour, vista));
        Home = AppHost.RemoteConfig.Get<string>(Path.RemoteConfig.Keys.HomeBackground) switch
        {
            Path.RemoteConfig.HomeBackgroundVersion.Color => Build(vista => Art.OpenSky.At(daylight.Hour, vista, clouds: false)),
            Path.RemoteConfig.HomeBackgroundVersion.Cloud => Build(vista => Art.OpenSky.At(daylight.Hour, vista, clouds: true)),
            _ => Harbour,
        };

        Scenery Build(Func<Art.Vista, IEnumerable<Art.BackdropLayer>> layers)
        {
            var view = on.Scenery(layers);
            daylight.Follow(view);
            view.Object.IsActive = false;
            return view;
        }
    }

    public Scenery Harbour { get; }

    /// <summary>What is to be seen on the home tab.</summary>
    public Scenery Home { get; }

    public IEnumerable<Scenery> All => Home == Harbour ? [Harbour] : [Harbour, Home];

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
            Art.Sights.Afloat(968, 1482, 1.25f, Art.Palette.Sun, time),
        ];
}
