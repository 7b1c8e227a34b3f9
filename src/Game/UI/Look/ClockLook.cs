using SkiaSharp;

namespace Code.UI.Look;

/// <summary>
/// The time that is left: a bar that gets shorter, with a watch at its left end and minutes and seconds on it. In its last ten
/// seconds it is coral and beats once a second.
/// </summary>
public sealed class ClockLook : Component
{
    const int LastSeconds = 10,
        StepsASecond = 4;

    const float Beat = 1.16f,
        BeatTime = .3f,
        Tilt = 7,
        TiltTime = .12f;

    static readonly SKColor LastTrack = Roamly.Illustration.Tint.Mix(Art.Palette.Coral, Art.Palette.PaperLight, .32f);

    public BarLook Bar = null!;
    public Image Track = null!,
        Icon = null!;

    public Label Digits = null!;

    (int Step, double Total) _shown = (-1, 0);
    bool _isLast;

    public bool IsTicking { get; set; }

    /// <summary>Draws anew only what has changed for the eye.</summary>
    public void Show(double seconds, double total)
    {
        int step = (int)(Math.Max(0, seconds) * StepsASecond),
            before = _shown.Step;
        if ((step, total) == _shown)
            return;
        _shown = (step, total);
        Bar.Value = total > 0 ? (float)(seconds / total) : 0;
        int second = step / StepsASecond;
        if (before >= 0 && second == before / StepsASecond)
            return;
        Digits.Text = $"{second / 60}:{second % 60:D2}";
        ShowLast(second <= LastSeconds);
        if (before >= 0 && IsTicking)
            Tick();
    }

    void ShowLast(bool isLast)
    {
        if (_isLast == isLast)
            return;
        _isLast = isLast;
        Track.Art = new Drawn(isLast ? new Art.ProgressTrack { Colour = LastTrack } : new Art.ProgressTrack());
        Bar.Fill.Art = new Drawn(new Art.ProgressFill { Colour = isLast ? Art.Palette.Coral : Art.Palette.Sea });
    }

    void Tick()
    {
        Tween.CompleteAll(this);
        if (!_isLast)
        {
            Icon.Transform.LocalAngle = Tilt;
            Tween.Value(Tilt, 0, TiltTime, angle => Icon.Transform.LocalAngle = angle).Of(this);
            return;
        }
        Icon.Transform.ScaleTo(1, BeatTime).From(new Vector3(Beat)).Of(this);
        Digits.Transform.ScaleTo(1, BeatTime).From(new Vector3(Beat)).Of(this);
    }
}
