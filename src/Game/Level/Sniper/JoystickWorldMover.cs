namespace Code.Core.SniperMode;

/// <summary>
/// The stick moves the camera, and the spyglass stays in its middle. Where the camera can't go on, the spyglass does, up to the
/// edge of the picture; on the way back it returns to the middle first.
/// </summary>
public sealed class JoystickWorldMover(
    ISniperDecoration decoration,
    ICameraMover mover,
    ICameraReader reader,
    ICameraClamp clamp,
    IMapBorder border,
    Joystick joystick,
    Camera camera,
    JoystickWorldMover.Settings settings
) : ITickable
{
    const float Rest = 1e-10f,
        Same = 1e-8f,
        Centred = .25f;

    public void Tick()
    {
        var way = joystick.Value * settings.Velocity * Time.Delta * Time.FrameRate;
        if (way.LengthSquared() < Rest)
            return;
        var scope = decoration.GetDecor().Transform;
        var offset = decoration.GetDefaultOffset();
        var target = camera.Transform.Position + new Vector3(way, 0);
        float zoom = reader.GetZoom();
        var bounds = border.Bounds;
        bool isFreeX = MathF.Abs(clamp.ClampPositionX(target, zoom) - target.X) < Same,
            isFreeY = MathF.Abs(clamp.ClampPositionY(target, zoom) - target.Y) < Same;
        Go(
            new(way.X, 0, 0),
            isFreeX && MathF.Abs(scope.LocalPosition.X - offset.X) < Centred,
            IsInside(scope.Position.X + way.X, bounds.Min.X, bounds.Max.X)
        );
        Go(
            new(0, way.Y, 0),
            isFreeY && MathF.Abs(scope.LocalPosition.Y - offset.Y) < Centred,
            IsInside(scope.Position.Y + way.Y, bounds.Min.Y, bounds.Max.Y)
        );

        void Go(Vector3 step, bool movesCamera, bool movesScope)
        {
            if (movesCamera)
                mover.Move(step);
            else if (movesScope)
                scope.LocalPosition += step;
        }
    }

    bool IsInside(float place, float first, float last) => place >= first + settings.Border && place <= last - settings.Border;

    public sealed class Settings
    {
        /// <summary>Units of the world in a sixtieth of a second, with the stick pulled all the way.</summary>
        public float Velocity = .12f;

        /// <summary>How near the spyglass may come to the edge of the picture.</summary>
        public float Border = .6f;
    }
}
