namespace Roamly.Engine;

/// <summary>The clock of the running app, in short.</summary>
public static class Time
{
    /// <summary>Frames a second that the game steps, on every display: its speeds are made for this.</summary>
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
