namespace Code.UI.Scroll;

/// <inheritdoc cref="IScrollMover"/>
public sealed class ScrollMover(
    IPooledDataProvider dataProvider,
    ScrollActiveElement activeElement,
    IPooledScroll pooledScroll,
    PooledScrollFacade facade,
    ScrollMover.Settings settings
) : IScrollMover, IDisposable
{
    Tween? _move;

    public void MoveToCurrent() => Move(Near, settings.CurrentSpeed, settings.CurrentCurve);

    public void MoveToNext(float offset) =>
        Move(Near - MathF.CopySign(pooledScroll.GetCellSpace(), offset), settings.ShortSpeed, settings.ShortCurve);

    /// <summary>Not beyond the ends of the data, unless it is there already.</summary>
    public void MoveLong(float offset)
    {
        int active = activeElement.GetActiveElement().GetElement().GetIter(),
            wanted = active + Math.Sign(offset) * settings.LongSwipeElementCount,
            target = Math.Clamp(wanted, 0, Math.Max(active, dataProvider.GetData().Count - 1));
        Move(Near + pooledScroll.GetCellSpace() * (active - target), settings.LongSpeed, settings.LongCurve);
    }

    public void Dispose() => _move?.Kill();

    /// <summary>The way of the plane that brings the active element to the middle.</summary>
    float Near => -pooledScroll.GetOffset(activeElement.GetActiveElement());

    /// <summary>Step by step: the plane jumps back whenever one of its lines comes round.</summary>
    void Move(float distance, float speed, Ease curve)
    {
        float gone = 0;
        _move?.Kill();
        _move = Tween
            .Value(
                0,
                distance,
                MathF.Abs(distance) / speed,
                way =>
                {
                    facade.Plane.AnchoredPosition += new Vector2(way - gone, 0);
                    gone = way;
                }
            )
            .With(curve)
            .Of(facade);
    }

    /// <summary>Speeds in units a second.</summary>
    public sealed record Settings
    {
        public float CurrentSpeed = 1600,
            ShortSpeed = 2000,
            LongSpeed = 3600;

        /// <summary>How many elements a long swipe passes.</summary>
        public int LongSwipeElementCount = 3;

        public Ease CurrentCurve = Ease.Out,
            ShortCurve = Ease.Out,
            LongCurve = Ease.InOut;
    }
}
