namespace Roamly.Engine;

/// <summary>The clock of the running app, in short.</summary>
public static class Time
{
    /// <summary>
    /// What is counted in frames counts so many a second. A faster display shows more of them: see <see cref="Clock.Rate"/>.
    /// </summary>
    public const int FrameRate = 60;

    static Clock Clock => App.Current.Clock;

    public static int Frame => Clock.Frame;
    public static float Delta => Clock.Delta;
    public static double Now => Clock.Now;
    public static double RealNow => Clock.RealNow;
    public static DateTime Today => Clock.Today();

    public static float Scale
    {
        get => Clock.Scale;
        set => Clock.Scale = value;
    }
}
