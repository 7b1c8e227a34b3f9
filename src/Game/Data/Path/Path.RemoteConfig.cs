namespace Code.Data;

public static partial class Path
{
    /// <summary>Values that can be set from afar: their keys, and the words that some of them take.</summary>
    public static class RemoteConfig
    {
        /// <summary>The value of <see cref="Keys.HintAvailable"/> that offers every kind of hint.</summary>
        public const string ALL = "all";

        public static class Keys
        {
            public const string ItemScale = "item_scale",
                Progression = "progression",
                DailyProgression = "daily_progression",
                Challenges = "challenge_progression",
                EventProgression = "event_progression",
                IsBannerEnabled = "is_banner_enabled",
                ZoomTutorial = "is_tutorial_zoom_in_step_available",
                ModeTutorial = "is_tutorial_mode_step_available",
                HintAvailable = "hint_types_available",
                ShopOffers = "shop_offers",
                ShopPopupOffers = "shop_popup_offers",
                DailyTimeLimit = "daily_time_limit",
                DailyBonusTime = "daily_bonus_time",
                ChallengesTimeBonuses = "challenges_time_bonuses",
                ChallengesTimeLimits = "challenges_time_limits",
                DifferenceNumberOfItems = "difference_number_of_items",
                LocalPush = "is_local_push_enabled",
                ShowScaleItem = "is_show_scale_item_option",
                ReviewPlacement = "review_placement",
                IsPostprocessingEnabled = "is_postprocessing_enabled",
                ContentData = "content_data",
                MainPreloadSettings = "main_preload_settings",
                DoublePreloadSettings = "double_preload_settings",
                ChallengesPreloadSettings = "challenges_preload_settings",
                DailyPreloadSettings = "daily_preload_settings",
                DifferencesPreloadSettings = "differences_preload_settings",
                MainContentSettings = "main_content_settings",
                DoubleContentSettings = "double_content_settings",
                DailyContentSettings = "daily_content_settings",
                ChallengesContentSettings = "challenges_content_settings",
                DifferencesContentSettings = "differences_content_settings",
                StorageLimits = "storage_limits",
                GeneratePreloadSettings = "generate_preload_settings",
                IsNewVersionLogicLockNavTab = "is_lock_tabs",
                DifferenceNavOpen = "open_difference_tab_from_level",
                ShopNavOpen = "open_shop_tab_from_level",
                DailyNavOpen = "open_daily_tab_from_level",
                PvPNavOpen = "open_pvp_tab_from_level",
                ChallengeNavOpen = "open_challenge_tab_from_level",
                SortChallengeTabs = "is_sort_completed_challenges",
                IsShowIntroLevel = "is_show_intro_level",
                MissTouchType = "ingame_touch_style",
                NewCollisionObserver = "is_use_exact_collaider",
                ZoomPreset = "camera_zoom",
                HomeWindowType = "home_screen_style",
                GameMode = "game_mode",
                AdsShowMode = "roamly_ingame_ads_mode",
                DurationAdsIgnoreAfterCompleteTutorial = "ignore_ads_game_duration",
                CollectItemForShowingAds = "find_object_ads_limit",
                IgnoreAdsAfterTutorialComplete = "is_ignore_tutorial_playtime",
                WindowTypeBeforeAds = "roamly_ingame_popup_ids_before_ads",
                AdsTimeout = "roamly_ingame_local_inter_timeout",
                ResetAdsTimer = "roamly_ingame_is_reset_local_inter_timeout",
                StaminaRewardInterval = "roamly_ingame_stamina_interval",
                NavBarVersion = "meta_nav_bar_version",
                HomeWindowTopBar = "meta_top_bar_version",
                HomeBackground = "meta_background_version",
                AreHardItemsEnabled = "are_hard_items_enabled",
                RoamlyMode = "roamly_mode",
                LifeCountAtCore = "roamly_initial_life_count",
                AddLifeAtCore = "roamly_bonus_life_per_reward",
                AddTimeAtCore = "roamly_bonus_time_per_reward",
                RemoveTimeAtMistake = "roamly_remove_time_per_mistake",
                RewardOfferList = "reward_offer_list",
                ActiveEventList = "active_event_list",
                ProfileEnable = "profile_enable",
                PvPEnterPrice = "pvp_enter_price",
                PvPMode = "pvp_mode",
                PvPItemCount = "pvp_item_count",
                OfferData = "offer_data",
                LevelItemPlace = "level_item_place",
                DoubleAdsFrequency = "double_ads_frequency",
                IsEnableAdditionalMode = "is_enable_additional_mode",
                CoinsData = "coins_data",
                WinScreenType = "win_screen_type",
                ShopConfiguration = "shop_configuration",
                LevelQuality = "level_quality",
                TutorialMetaWindows = "tutorial_meta_windows_data",
                ShowAdsAfterCompleteLevelCount = "show_ads_after_complete_level_count",
                PackLimitCount = "pack_limit",
                MainProgressMode = "main_progress_mode",
                FreeLifeOffer = "free_life_offer",
                IsStageModeEnable = "stage_mode_enable",
                StageItemCount = "stage_item_count",
                AutoClosePopups = "auto_close_popup",
                DownloadingStrategy = "download_strategy",
                CacheClearingStrategy = "cache_clear_strategy",
                InputVersion = "input_version";
        }

        /// <summary>Values of level_item_place.</summary>
        public static class ItemPlace
        {
            public const string Old = "Old",
                New = "New";
        }

        /// <summary>Values of pvp_enter_price.</summary>
        public static class PvPEnterPrice
        {
            public const string Free = "free",
                Reward = "reward";
        }

        /// <summary>Values of pvp_mode.</summary>
        public static class PvPMode
        {
            public const string StateV1 = "state_v1";
        }

        /// <summary>Values of win_screen_type.</summary>
        public static class WinScreenType
        {
            public const string Old = "old",
                Coin = "coin_v1";
        }

        /// <summary>Values of meta_background_version.</summary>
        public static class HomeBackgroundVersion
        {
            public const string Cloud = "cloud",
                Color = "color",
                Weather = "old";
        }

        /// <summary>Entries of roamly_ingame_popup_ids_before_ads.</summary>
        public static class WindowTypeBeforeAds
        {
            public const string CollectItems = "popup_info_v1",
                StageComplete = "stage_complete_v1";
        }

        /// <summary>Values of meta_nav_bar_version.</summary>
        public static class NavBarType
        {
            public const string Bubble = "old",
                Flat = "flat_v1";
        }

        /// <summary>Values of home_screen_style.</summary>
        public static class HomeWindowType
        {
            public const string OldScrollOldLogic = "scroll_v1",
                NewScrollOldLogic = "scroll_v2",
                NewScrollNewLogic = "scroll_v3";
        }

        /// <summary>Values of game_mode.</summary>
        public static class GameMode
        {
            public const string Difference = "difference_v1",
                PvPv1 = "pvp_v1",
                Both = "both_v1";
        }

        /// <summary>Values of meta_top_bar_version.</summary>
        public static class HomeWindowTopBarVersion
        {
            public const string Logo = "old",
                Hints = "hint_v1",
                Coins = "coins_v1";
        }

        /// <summary>Values of roamly_ingame_ads_mode.</summary>
        public static class AdsShowMode
        {
            public const string Group = "collect_group",
                Random = "random",
                Timer = "local_timer",
                Stamina = "stamina",
                Old = "old";
        }

        /// <summary>Values of review_placement.</summary>
        public static class ReviewPlacement
        {
            public const string AfterGroup = "after_2_group",
                WinScreen = "win_screen";
        }

        /// <summary>Values of ingame_touch_style.</summary>
        public static class MissTouch
        {
            public const string CrossV1 = "cross_v1",
                CloudV1 = "cloud_v1";
        }

        /// <summary>Values of open_daily_tab_from_level that are no number of levels.</summary>
        public static class DailyOpen
        {
            public const int PermanentOpen = -1,
                TutorOpen = 0;
        }
    }
}
