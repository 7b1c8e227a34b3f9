using Code.Main.RemoteContent;

namespace Code.Airplane;

/// <summary>Brings the ground of the place with which the visit begins.</summary>
public sealed class Ground(IAirplane airplane, IAssetsProvider assets, CoreConfig order, GroundFacade facade, Daylight daylight)
    : IAsyncInitializable,
        IDisposable
{
    /// <summary>The curtain waits for it so many frames, if it must.</summary>
    const int Patience = 30;

    IProvisionOpHandle? _picture;

    public async Task InitializeAsync(CancellationToken ct, IProgress<float>? progress)
    {
        Light();
        daylight.Changed += Light;
        var level = order.GetLevel(airplane.GetStartLevelIter());
        if (level.Ground is { } ground)
            _picture = assets
                .LoadPicture(ground, Path.Analytic.Parameter.Level, level.UID, "roamly", "ground")
                .ProvideTo(facade.Image);
        for (int i = 0; i < Patience && _picture != null && !facade.Image.Enabled; i++)
            await Step.NextFrame(ct);
    }

    public void Dispose()
    {
        daylight.Changed -= Light;
        _picture?.Dispose();
    }

    void Light() => facade.Image.Colour = daylight.Light;
}
