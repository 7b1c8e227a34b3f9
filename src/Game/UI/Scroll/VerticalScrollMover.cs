namespace Code.UI.Scroll;

/// <summary>Lets a scroll run out softly after it was thrown.</summary>
public sealed class VerticalScrollMover(PooledScrollFacade facade, VerticalScrollMover.Settings settings)
    : ISpeedScrollMover,
        ITickable
{
    float _speed;

    public void SetSpeed(float speed) => _speed = speed;

    public void Push(float way) => _speed += way * settings.Resistance;

    public void Tick()
    {
        if (MathF.Abs(_speed) < settings.MinSpeed)
            return;
        facade.Plane.AnchoredPosition -= new Vector2(0, _speed * Time.Delta);
        _speed -= _speed * settings.Resistance * Time.Delta;
    }

    public sealed record Settings
    {
        /// <summary>The share of its speed that it loses in a second.</summary>
        public float Resistance = 3;

        /// <summary>Slower than this, in units a second, it stands.</summary>
        public float MinSpeed = 20;
    }
}
