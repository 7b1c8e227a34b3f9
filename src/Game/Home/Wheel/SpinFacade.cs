namespace Code.UI.Spin;

/// <summary>The wheel, with its pointer, its lamps and its buttons.</summary>
public sealed class SpinFacade : Component
{
    const int LampsAt = 16;

    const float Flick = 12,
        FlickTime = .08f;

    static readonly ContentReference Tick = new("sounds/wheel_tick");

    public Button Close = null!,
        Spin = null!;

    /// <summary>What turns.</summary>
    public Transform SpinRoot = null!;

    public Transform Pointer = null!;

    /// <summary>Clockwise from the pointer.</summary>
    public SpinRewardFacade[] SpinRewardFacade = [];

    ISound? _sound;
    int _lamp;

    public void Construct(ISound? sound) => _sound = sound;

    /// <summary>Each lamp that passes the pointer flicks it.</summary>
    public void Turn(float angle)
    {
        SpinRoot.LocalAngle = angle;
        int lamp = (int)MathF.Floor(angle * LampsAt / 360);
        if (lamp == _lamp)
            return;
        _lamp = lamp;
        _sound?.Play(Tick);
        Pointer.LocalAngle = Flick;
        Tween.Value(Flick, 0, FlickTime, back => Pointer.LocalAngle = back).Of(Pointer);
    }
}

/// <summary>What lies in a sector.</summary>
public sealed class SpinRewardFacade : Component
{
    public Image Item = null!;
    public Label Count = null!;
}
