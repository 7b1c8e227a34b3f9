using Code.Challenges;

namespace Code.Data;

public static partial class Path
{
    /// <summary>Texts that code asks for by name.</summary>
    public static class Localization
    {
        public const string ChallengeLevelLabel = "challenge_level_label",
            DailyRewardDay = "daily_reward_day",
            ChallengeTimeLabel = "challenge_time_label",
            SpinClaim = "spin_reward_giver_claim_ads",
            ChallengeFind = "challenge_find_them",
            PassportSince = "passport_since",
            ChallengeFindItem = "challenge_find_item",
            DefaultProfileName = "default_player_name",
            DailyIntro = "daily_intro",
            PvPSearchFound = "pvp_search_opponent_found",
            DailyTimeLimit = "daily_time_limit",
            PvPGameRequest = "pvp_game_request_body",
            DailyTimeoutPath = "daily_timeout_time",
            AISearchPrepare = "ai_search_prepare",
            AISearchDescription = "ai_search_description",
            ChallengeLevel = "challenge_element_levels",
            TimeOutRewardDescription = "time_out_reward_description",
            LifeOutRewardDescription = "life_out_reward_description",
            NavTabLevelUnlock = "nav_tab_level_unlock",
            DoubleTutorialCollectFirst = "tutorial_double_step_first_select",
            NavTabTutorUnlock = "nav_tab_tutor_unlock",
            DoubleTutorialCollectSecond = "tutorial_double_step_second_select",
            CollectWindowDescription = "collect_window_description",
            BWTutorialCollect = "tutorial_bw_step_select";

        public static readonly IReadOnlyDictionary<Difficulty, string> ChallengeDifficulty = new Dictionary<Difficulty, string>
        {
            [Difficulty.Easy] = "challenge_element_easy",
            [Difficulty.Medium] = "challenge_element_medium",
            [Difficulty.Hard] = "challenge_element_hard",
        };

        /// <summary>Words in texts that are replaced when they are shown.</summary>
        public static class Placeholders
        {
            public const string TimeLimit = "TIME_LIMIT";
        }
    }
}
