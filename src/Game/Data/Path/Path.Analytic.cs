namespace Code.Data;

public static partial class Path
{
    /// <summary>Names under which play is reported.</summary>
    public static class Analytic
    {
        public static class Event
        {
            public const string AppInstall = "app_install",
                DifferenceStart = "differences_start",
                PelloqLevelExit = "level_exit",
                DifferenceLose = "differences_lose",
                RoamlyStart = "roamly_start",
                DifferenceComplete = "differences_complete",
                RoamlyCancel = "roamly_cancel",
                DifferenceCancel = "differences_cancel",
                RoamlyComplete = "roamly_complete",
                PlayIntent = "play_tap",
                OnboardingStart = "onboarding_start",
                DownloadFailedToStart = "download_failed_to_start",
                OnboardingComplete = "onboarding_complete",
                DownloadStarted = "download_start",
                DailyStart = "daily_start",
                DownloadFailed = "download_failed",
                DailyLose = "daily_lose",
                DownloadCanceled = "download_cancel",
                DailyComplete = "daily_complete",
                DownloadCompleted = "download_complete",
                DailyTutorStart = "daily_tutor_start",
                DownloadShowProgress = "download_show_progress",
                DailyTutorStep = "daily_tutor_step",
                DownloadCloseProgress = "download_close_progress",
                DailyTutorComplete = "daily_tutor_complete",
                StorageInfo = "storage_info",
                ShopOpen = "shop_open",
                ProfileStart = "avatar_tap",
                ChallengeStart = "challenge_start",
                ProfileClose = "avatar_save",
                ChallengeLose = "challenge_lose",
                ProfileElementChange = "avatar_change",
                ChallengeComplete = "challenge_complete",
                ProfileNameChange = "avatar_change_name",
                ChallengeOpenCategory = "challenge_open_category",
                ModeChooseStart = "game_mode_show",
                ModeChooseExit = "game_mode_close";
        }

        public static class Parameter
        {
            public const string Level = "level_id",
                LevelNumber = "level_number",
                DailyLevel = "daily_id",
                Complete = "complete",
                GenerateLevel = "generate_id",
                Lose = "lose",
                ChallengeLevel = "challenge_id",
                ShopPlacement = "shop_placement",
                RoamlyLevel = "roamly_id",
                FailReason = "fail_reason",
                Correct = "find_items",
                Exception = "exception",
                Total = "total_items",
                Placement = "placement",
                Error = "error",
                Available = "available",
                Action = "action",
                Hints = "hints",
                AdditionalTime = "additional_time",
                ChallengeCategory = "category",
                Tab = "tab",
                DifferenceLevel = "differences_id",
                Game = "game_type",
                RequestStatus = "request_status",
                HintMagnifier = "hints_magnifier",
                ContentDownloadRequestType = "request_type",
                HintTimer = "hints_timer",
                Content = "content",
                HintMagnet = "hints_magnet",
                PassportPicture = "avatar_id",
                HintCompass = "hints_compass",
                PassportFrame = "frame_id",
                Mode = "mode";
        }

        public static class UserProperty
        {
            public const string PQConfigVersion = "quillet_config",
                Sound = "sound",
                Music = "music",
                Vibro = "vibro",
                RoamlyLevel = "roamly_level",
                DailyLevel = "daily_level",
                ChallengeLevel = "challenge_level",
                BigItems = "big_items",
                HintMagnifier = "hint_magnifier",
                RewardAdsCount = "reward_ads_count",
                InterAdsCount = "inter_ads_count";
        }

        /// <summary>Fixed values of parameters.</summary>
        public static class Value
        {
            public static class Action
            {
                public const string DailyClose = "close",
                    ChallengeClose = "close",
                    DailyExtraTime = "extra_time",
                    ChallengeExtraTime = "extra_time";
            }

            public static class GameType
            {
                public const string Default = "roamly",
                    Daily = "daily",
                    Challenge = "challenge",
                    Difference = "difference",
                    Double = "double",
                    Generate = "generate",
                    PvP = "pvp",
                    Tutorial = "tutorial",
                    BlackAndWhite = "black_and_white",
                    PvPClassic = "classic",
                    PvPAI = "ai";
            }

            public static class LevelState
            {
                public const string Win = "win",
                    Lose = "lost";
            }

            public static class Price
            {
                public const string Free = "free",
                    Ad = "ad",
                    Reward = "reward",
                    Paid = "paid";
            }

            public static class ShopPlacement
            {
                public const string Tab = "tab",
                    MinimizedStore = "min_store",
                    MaximizedFromMinimizedStore = "max_store_from_min";
            }

            public static class Hint
            {
                public const string Magnifier = "magnifier",
                    Magnet = "magnet",
                    Compass = "compass",
                    Timer = "timer";
            }

            public static class Content
            {
                public const string Full = "full",
                    Preview = "preview",
                    Meta = "meta",
                    Item = "item";
            }

            public static class ContentDownloadRequestType
            {
                public const string Direct = "direct",
                    Background = "background";
            }

            public static class Passport
            {
                public const string Picture = "avatar",
                    Frame = "frame";
            }
        }

        /// <summary>Errors that are reported although the game went on.</summary>
        public static class Crash
        {
            public const string Event = "silenced_exception",
                IncorrectDailyLoading = "incorrect_daily_level_loading",
                CrashMetaConfiguration = "crash_meta_config",
                BadInternetConnection = "cannot_resolve_destination_host",
                NotValidJson = "not_valide_json";
        }
    }
}
