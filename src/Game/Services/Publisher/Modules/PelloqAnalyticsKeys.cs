namespace Mirvane.Modules.PelloqSDK;

/// <summary>Events that the publisher counts in its own way, and the parameters that it takes from them.</summary>
public static class PelloqAnalyticsKeys
{
    public static class Events
    {
        public const string ChunkStarted = "chunk_started",
            ChunkCompleted = "chunk_completed",
            ChunkFailed = "chunk_failed",
            LevelStarted = "level_started",
            LevelCompleted = "level_completed",
            LevelFailed = "level_failed",
            LevelExtraStarted = "level_extra_started",
            LevelExtraCompleted = "level_extra_completed",
            LevelExtraFailed = "level_extra_failed",
            LevelStageStarted = "level_stage_started",
            LevelStageCompleted = "level_stage_completed",
            LevelStageFailed = "level_stage_failed",
            RewardedOffer = "rewarded_offser",
            Screen = "screen",
            TutorialStep = "tutorial_step";
    }

    public static class Parameters
    {
        public const string ID = "id",
            Number = "number",
            Score = "score",
            CustomData = "custom_data",
            Step = "step",
            Placement = "placement",
            IntParam1 = "int_param_1",
            IntParam2 = "int_param_2",
            StringParam1 = "string_param_1",
            StringParam2 = "string_param_2";
    }
}
