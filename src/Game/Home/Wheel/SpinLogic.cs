namespace Code.UI.Spin;

/// <summary>Turns the wheel.</summary>
public interface ISpinLogic
{
    /// <summary>Raised when it stands again.</summary>
    event Action? OnCompleteSpin;

    void Spin();

    /// <summary>The sector that was hit.</summary>
    int GetSelect();
}

/// <inheritdoc cref="ISpinLogic"/>
public sealed class SpinLogic(SpinFacade facade, IReadOnlyList<SpinItem> items, SpinLogic.Settings settings) : ISpinLogic
{
    const float Sector = 360f / Sectors;

    public const int Sectors = 8;

    int _select;

    public event Action? OnCompleteSpin;

    public int GetSelect() => _select;

    public void Spin()
    {
        Tween.CompleteAll(facade);
        _select = Choose();
        // The prizes lie clockwise, so the wheel has to come round to them against the clock.
        float to =
            -settings.CycleCount * 360 + (_select - Sectors) * Sector + Chance.Range(-settings.MaxOffset, settings.MaxOffset);
        Tween.Value(0, to, settings.Duration, facade.Turn).With(settings.Curve).Of(facade).Then(() => OnCompleteSpin?.Invoke());
    }

    /// <summary>Sectors without weight are never hit.</summary>
    int Choose()
    {
        int rest = Chance.Range(0, items.Sum(item => item.Weight));
        for (int i = 0; i < items.Count; i++)
            if ((rest -= items[i].Weight) < 0)
                return i;
        return 0;
    }

    public sealed class Settings
    {
        /// <summary>Degrees between where it stops and the middle of the sector, at most.</summary>
        public float MaxOffset = 15;

        /// <summary>Whole turns before it stops.</summary>
        public int CycleCount = 5;

        public float Duration = 4.2f;

        public Ease Curve = new(static t => 1 - MathF.Pow(1 - t, 4));
    }
}
