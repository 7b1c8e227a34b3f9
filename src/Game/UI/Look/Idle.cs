namespace Code.UI.Look;

/// <summary>
/// What always moves a little by itself (a sea, a breathing button) moves so slowly that twenty pictures a second are enough, or
/// ten where there is no graphics card. All of it moves in the same frames, so that the screen is drawn no oftener, and rests
/// when nobody plays.
/// </summary>
public static class Idle
{
    const int Pictures = 20,
        PicturesWithoutCard = 10;

    /// <summary>Seconds that it has moved so far.</summary>
    public static double Now => App.Current.Clock.Awake;

    public static bool IsTurn
    {
        get
        {
            int pictures = App.Current.Renderer.HasCard ? Pictures : PicturesWithoutCard;
            return !App.Current.IsResting && (int)(Now * pictures) != (int)((Now - Time.Delta) * pictures);
        }
    }

    /// <summary>Swings softly between -1 and 1, in so many seconds there and back.</summary>
    public static float Swing(float seconds, float phase = 0) => MathF.Sin((float)(Now % seconds / seconds) * MathF.Tau + phase);

    /// <summary>Goes softly from 0 to 1 and back, in so many seconds for one way.</summary>
    public static float Way(float seconds) => (1 + Swing(2 * seconds, -MathF.PI / 2)) / 2;
}
