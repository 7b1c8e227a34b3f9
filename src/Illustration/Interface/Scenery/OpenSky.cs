namespace Roamly.Illustration.Interface;

/// <summary>Nothing but sky behind the photos: the colours of the hour, and clouds if they are wanted.</summary>
public static class OpenSky
{
    public static IReadOnlyList<BackdropLayer> At(DayTime time, Vista vista, bool clouds)
    {
        BackdropLayer[] sky = [new(new SkyLayer(time), vista.Band(0, Vista.Height)), SkyLight.Above(Vista.Height, time)];
        if (!clouds)
            return sky;
        float round = vista.Wide ? 4320 : 2160;
        BackdropLayer Drifting(float top, float speed, bool near) =>
            new(new CloudLayer(time, near), SKRect.Create(0, top, round, near ? 560 : 300), speed);
        return
        [
            .. sky,
            Drifting(250, 4, near: false),
            Drifting(620, 9, near: true),
            new(new CloudBank(time, Near: false), vista.Band(1340, 1760)),
            new(new CloudBank(time, Near: true), vista.Band(1510, 1760)),
        ];
    }
}
