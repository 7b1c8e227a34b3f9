namespace Code.UI.Look;

/// <summary>
/// What always moves a little by itself (a sea, a breathing button) moves so slowly that twenty pictures a second are enough. All of it
/// moves in the same frames, so that the screen is drawn no oftener.
/// </summary>
public static class Idle
{
    const int Frames = 3;

    public static bool IsTurn => Time.Frame % Frames == 0;

    /// <summary>Swings softly between -1 and 1, in so many seconds there and back.</summary>
    public static float Swing(float seconds, float phase = 0) => MathF.Sin((float)(Time.Now % seconds / seconds) * MathF.Tau + phase);
}
