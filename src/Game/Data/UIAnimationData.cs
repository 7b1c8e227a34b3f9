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

    /// <summary>A bar that comes in from beyond the edge.</summary>
    public static class BarAnimationData
    {
        public const float Duration = .45f;

        public static readonly Ease Ease = Ease.Back;
    }

    /// <summary>A short message that fades again.</summary>
    public static class EventComplete
    {
        public const float Duration = 2.4f;

        /// <summary>It stays readable for most of the time.</summary>
        public static readonly Ease Ease = Ease.In;
    }
}
