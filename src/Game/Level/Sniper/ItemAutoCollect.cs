namespace Code.Core.SniperMode;

/// <summary>What stays in the middle of the spyglass while the stick rests is found.</summary>
public sealed class ItemAutoCollect(
    ILevel level,
    ISniperDecoration decoration,
    Joystick joystick,
    Camera camera,
    ItemAutoCollect.Settings settings
) : ITickable
{
    const float Rest = 1e-10f;

    float _delay;

    public void Tick()
    {
        if (joystick.Value.LengthSquared() < Rest && level.GetHiddenItems().Count > 0)
        {
            if (Choose() is not { } item)
                return;
            item.PickTrigger();
        }
        _delay = settings.Delay;
    }

    /// <summary>The longer things are in sight the nearer is the find; two at once are found in half the time.</summary>
    IPickableItem? Choose()
    {
        var middle = camera.Transform.Position + decoration.GetDecor().Transform.LocalPosition;
        foreach (var item in level.GetHiddenItems())
        {
            var away = item.Transform.Position - middle;
            if (away.X * away.X + away.Y * away.Y >= settings.RadiusPow2)
                continue;
            _delay -= Time.Delta;
            if (_delay < 0)
                return item;
        }
        return null;
    }

    public sealed class Settings
    {
        /// <summary>The square of how far from the middle a thing may lie, in units of the world.</summary>
        public float RadiusPow2 = .25f;

        /// <summary>Seconds until it is found.</summary>
        public float Delay = .8f;
    }
}
