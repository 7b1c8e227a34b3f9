namespace Code.Data;

/// <summary>How a few things of the interface move that several screens have in common.</summary>
public static class UIAnimationData
{
    /// <summary>The button that starts a level breathes: it grows over this time, and shrinks again.</summary>
    public static class MainPlayButton
    {
        public const float Duration = .8f,
            MaxScale = 1.03f;
    }
}
