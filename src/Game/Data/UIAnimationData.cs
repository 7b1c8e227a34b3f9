namespace Code.Data;

/// <summary>How a few things of the interface move that several screens have in common.</summary>
public static class UIAnimationData
{
    /// <summary>The bars of a level slide into their places.</summary>
    public static class BarAnimationData
    {
        public const float Duration = .4f;
        public static readonly Ease Ease = Ease.Out;
    }

    /// <summary>The button that starts a level breathes: it grows over this time, and shrinks again.</summary>
    public static class MainPlayButton
    {
        public const float Duration = .8f,
            MaxScale = 1.03f;
    }

    /// <summary>A message fades away.</summary>
    public static class EventComplete
    {
        public const float Duration = 1.5f;
        public static readonly Ease Ease = Ease.In;
    }
}
