namespace Code.Data;

/// <summary>
/// The fixed names that the game shares with the outside world and between its areas. Each is written once, here, and used by
/// name.
/// </summary>
public static partial class Path
{
    /// <summary>What a player can lose a level by.</summary>
    public static class Mode
    {
        public const string Life = "Life",
            Time = "Time";
    }

    public static class Coin
    {
        /// <summary>Places that pay coins.</summary>
        public static class Incomes
        {
            public const string WinDefault = "win_default",
                PvPWinDefault = "pvp_win_default",
                StageComplete = "stage_complete";
        }
    }

    /// <summary>A level whose identifier ends in one of these is a known level, played in another mode.</summary>
    public static class ModePostfix
    {
        public const string DoubleMode = "_Double",
            BWMode = "_BW";

        public static readonly IReadOnlyList<string> Modes = [DoubleMode, BWMode];
    }

    /// <summary>
    /// A place can be played under a theme if there is a level whose identifier is one of these and then the place's own.
    /// </summary>
    public static class ThemePrefix
    {
        public const string MiddleAge = "MiddleAge",
            Apocalypse = "Apocalypse";
    }

    /// <summary>The profile of the simulated opponent.</summary>
    public static class AIProfile
    {
        public const string Icon = "AI",
            Frame = "AI",
            Flag = "AI",
            NamePath = "ai_profile_name",
            NameDefault = "AI";
    }

    /// <summary>Identifiers of bindings that share their type with others.</summary>
    public static class BindingID
    {
        public const string WorldRoot = "world_root",
            ShopPacks = "shop_packs",
            ShopItems = "shop_items";
    }

    public static class Daily
    {
        public const int ItemCount = 10;
    }

    public static class SortingLayer
    {
        public const string OverUI = "OverUI",
            UI = "UI",
            Item = "Item",
            Default = "Default";
    }

    public static class Layer
    {
        public static readonly int UI = Layers.Named("UI"),
            TransferUI = Layers.Named("Transfer_UI"),
            Default = Layers.Named("Default"),
            UIScrollIgnore = Layers.Named("UI_Scroll_Ignore");
    }

    public static class Difference
    {
        /// <summary>Layers of the two pictures.</summary>
        public static class Layer
        {
            public const string TopLayer = "Difference Top",
                BottomLayer = "Difference Bottom",
                Default = "Default";
        }
    }

    public static class UI
    {
        public static class Tabs
        {
            public const string Home = "home",
                Shop = "shop",
                Daily = "daily",
                Challenges = "challenges",
                Difference = "difference",
                PvP = "pvp";
        }

        /// <summary>Motions of a tab's button, and of the small shop.</summary>
        public static class Transitions
        {
            public const string Default = "default",
                Select = "select",
                Expand = "expand",
                ShowMore = "show_more";
        }
    }
}
