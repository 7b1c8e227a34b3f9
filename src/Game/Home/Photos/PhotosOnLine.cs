namespace Code.Airplane;

/// <summary>Moves the photos of the carousel along the line, and lets them swing when it starts and stops.</summary>
public sealed class PhotosOnLine : Component
{
    /// <summary>Degrees to which the photos lag behind, and how fast the carousel must be for that, in pages a second.</summary>
    const float MostSwing = 1.6f,
        SwingFrom = 3;

    /// <summary>They swing about three times a second, and no longer than half a second.</summary>
    const float Stiffness = 380,
        Friction = 11,
        Slightest = .02f;

    /// <summary>
    /// In a light wind the neighbours sway, by steps that nobody sees: large photos that are turned take long to draw. Without a
    /// graphics card a step is one pixel at the lower edge.
    /// </summary>
    const float Sway = .4f,
        SwayTime = 5,
        SwayStep = .08f,
        SwayStepWithoutCard = Sway / 3;

    float _place = float.NaN,
        _swing,
        _speed,
        _wind;
    Art.Vista _vista;

    public PooledScrollRectGridController Photos = null!;

    protected override void OnLateUpdate()
    {
        float place = Row.PlaceOf(Photos),
            pace = float.IsNaN(_place) ? 0 : (place - _place) * App.Current.Clock.Rate;
        var vista = Art.Vista.For(App.Current.Screen.Width, Screen.Height);
        Swing(pace);
        bool isStill = place == _place && vista == _vista && _swing == 0 && _speed == 0;
        (_place, _vista) = (place, vista);
        float step = App.Current.Renderer.HasCard ? SwayStep : SwayStepWithoutCard,
            wind = MathF.Round(Sway * Idle.Swing(SwayTime) / step) * step;
        if (isStill && (!Idle.IsTurn || wind == _wind))
            return;
        _wind = wind;
        for (int i = 0; i < Photos.ActiveElements.Count; i++)
            if (Photos.ActiveElements[i] is PreviewHomePhotoPooledView { Photo: var photo })
            {
                float way = photo.Iter - place;
                photo.Hanger.Hang(vista, way, _swing + wind * Math.Clamp(way, -1, 1));
            }
    }

    void Swing(float pace)
    {
        float target = MostSwing * Math.Clamp(pace / SwingFrom, -1, 1),
            seconds = App.Current.Clock.RealDelta;
        _speed += ((target - _swing) * Stiffness - _speed * Friction) * seconds;
        _swing += _speed * seconds;
        if (pace == 0 && MathF.Abs(_swing) < Slightest && MathF.Abs(_speed) < 1)
            _swing = _speed = 0;
    }
}
