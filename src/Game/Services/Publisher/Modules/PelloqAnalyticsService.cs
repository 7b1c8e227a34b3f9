using System.Collections;
using System.Globalization;
using static Mirvane.Modules.PelloqSDK.PelloqAnalyticsKeys;

namespace Mirvane.Modules.PelloqSDK;

/// <summary>Takes from each event what the publisher counts. Other parameters only reach the log.</summary>
public sealed class PelloqAnalyticsService : IAnalyticsService
{
    public void SendEvent(IAnalyticsEvent message)
    {
        AppHost.Logging.LogAnalyticEvent("[PelloqAnalyticsService]", message);
        PelloqManager.Instance.Tracking.Track(message.Key, Details(message));
    }

    static object?[] Details(IAnalyticsEvent message)
    {
        switch (message.Key)
        {
            case Events.LevelStarted:
                return
                [
                    Text(Parameters.ID),
                    Number(Parameters.Number),
                    Number(Parameters.IntParam1),
                    Text(Parameters.StringParam1),
                ];
            case Events.LevelCompleted:
            case Events.LevelFailed:
                return
                [
                    Text(Parameters.ID),
                    Number(Parameters.Number),
                    Number(Parameters.Score),
                    "",
                    Number(Parameters.IntParam1),
                    Text(Parameters.StringParam1),
                ];
            case Events.LevelStageStarted:
                return [Text(Parameters.ID), Number(Parameters.Number)];
            case Events.LevelStageCompleted:
            case Events.LevelStageFailed:
                return [Text(Parameters.ID), Number(Parameters.Number), Number(Parameters.Score)];
            case Events.ChunkStarted:
                return [Required(Parameters.ID), (int)Required(Parameters.Number), .. CustomData()];
            case Events.ChunkCompleted:
            case Events.ChunkFailed:
                return CustomData();
            case Events.Screen:
                return [Required(Parameters.ID)];
            case Events.TutorialStep:
                return [Text(Parameters.ID), Text(Parameters.Step)];
            case Events.RewardedOffer:
                return [Required(Parameters.Placement), ""];
            default:
                return message.Parameters.Count == 0
                    ? []
                    :
                    [
                        Number(Parameters.IntParam1),
                        Number(Parameters.IntParam2),
                        Text(Parameters.StringParam1),
                        Text(Parameters.StringParam2),
                    ];
        }

        string Text(string name) => $"{message.Parameters.GetValueOrDefault(name)}";

        int Number(string name) => int.TryParse(Text(name), CultureInfo.InvariantCulture, out int number) ? number : 0;

        object Required(string name) =>
            message.Parameters.GetValueOrDefault(name)
            ?? throw new ArgumentException($"The event '{message.Key}' needs the parameter '{name}'.");

        object?[] CustomData() =>
            message.Parameters.TryGetValue(Parameters.CustomData, out object? data) ? [Json.Write((IDictionary)data!)] : [];
    }
}
