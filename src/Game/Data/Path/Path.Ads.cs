namespace Code.Data;

public static partial class Path
{
    public static class Ads
    {
        /// <summary>Where an ad can be shown.</summary>
        public static class Placements
        {
            public static class Interstitial
            {
                public const string RandomInGame = "ad_interstitial_random_ingame",
                    StageComplete = "ad_interstitial_stage_complete",
                    LevelStarted = "ad_interstitial_level_started",
                    LevelFinished = "ad_interstitial_level_finished",
                    PvPLevelFinished = "ad_interstitial_pvp_level_finished",
                    GroupCollected = "ad_interstitial_group_items_collected",
                    WinScreenClose = "ad_interstitial_win_screen_close",
                    ChallengeLevelFinished = "ad_interstitial_challenge_level_finished",
                    ChallengeLoseCancel = "ad_interstitial_challenge_lose_cancel",
                    DifferenceStart = "ad_interstitial_difference_level_started",
                    DifferenceFinish = "ad_interstitial_differences_level_finished",
                    DifferenceClose = "ad_interstitial_differences_level_close",
                    DoubleGroupCollected = "ad_interstitial_double_group_items_collected",
                    BlackAndWhiteGroupCollected = "ad_interstitial_black_and_white_group_items_collected",
                    ApplicationFocus = "ad_interstitial_application_focus";
            }

            public static class Rewarded
            {
                public const string DailyAddTime = "ad_rewarded_daily_add_time",
                    ChallengeAddTime = "ad_rewarded_challenge_add_time",
                    DifferenceHint = "ad_rewarded_differences_use_hint",
                    DifferenceAddLife = "ad_rewarded_differences_add_life",
                    LevelUpStamina = "ad_rewarded_stamina",
                    MoreLifeCore = "ad_rewarded_roamly_add_life",
                    MoreTimeCore = "ad_rewarded_roamly_add_time",
                    SpinMoreReward = "ad_rewarded_spin_more_rewarder",
                    PvPEnter = "ad_rewarded_pvp_enter";
            }
        }
    }
}
