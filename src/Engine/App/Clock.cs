namespace Roamly.Engine;

/// <summary>The time of the running game. Only the frame loop moves it, so a test can run hours in a second.</summary>
public sealed class Clock
{
    /// <summary>
    /// Windows and cells load inside a frame: without a limit a long one would make countdowns and flights jump.
    /// </summary>
    public const double LongestFrame = .1;

    /// <summary>How many frames a second there are to be: the display's, but never fewer than 60.</summary>
    public int Rate { get; set; } = Time.FrameRate;

    /// <summary>How many frames have begun.</summary>
    public int Frame { get; private set; }

    /// <summary>Scaled seconds since the last frame.</summary>
    public float Delta { get; private set; }

    /// <summary>Seconds since the last frame, without <see cref="Scale"/>.</summary>
    public float RealDelta { get; private set; }

    /// <summary>Scaled seconds of play.</summary>
    public double Now { get; private set; }

    /// <summary>Seconds of play during which somebody was there: for what moves by itself, and stands still for nobody.</summary>
    public double Awake { get; private set; }

    /// <summary>Seconds since the start, without scale and limit.</summary>
    public double RealNow { get; private set; }

    /// <summary>Seconds of work that the last frame was, in a window. The rest of its time it waited.</summary>
    public double Busy { get; internal set; }

    /// <summary>1 is normal speed, 0 stands still.</summary>
    public float Scale { get; set; } = 1;

    /// <summary>The local date and time, read anew at each call. Tests set their own.</summary>
    public Func<DateTime> Today { get; set; } = () => DateTime.Now;

    internal void Advance(double seconds, bool isResting)
    {
        Frame++;
        RealNow += seconds;
        RealDelta = (float)Math.Min(seconds, LongestFrame);
        Delta = RealDelta * Scale;
        Now += Delta;
        if (!isResting)
            Awake += Delta;
    }
}
