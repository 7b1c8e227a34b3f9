using Code.Core;
using Code.Data;
using Code.Main.RemoteContent;
using Code.Services.Addressables;
using Code.Services.RemoteLoaderService;

namespace Code.Airplane;

/// <summary>Brings the ground of the place with which the visit begins.</summary>
public sealed class Ground(IAirplane airplane, IAssetsProvider assets, CoreConfig order, GroundFacade facade, Daylight daylight)
    : IInitializable,
        IDisposable
{
    IProvisionOpHandle? _picture;

    public void Initialize()
    {
        Light();
        daylight.Changed += Light;
        var level = order.GetLevel(airplane.GetStartLevelIter());
        if (level.Ground is { } ground)
            _picture = assets
                .LoadPicture(ground, Path.Analytic.Parameter.Level, level.UID, "roamly", "ground")
                .ProvideTo(facade.Image);
    }

    public void Dispose()
    {
        daylight.Changed -= Light;
        _picture?.Dispose();
    }

    void Light() => facade.Image.Colour = daylight.Light;
}
