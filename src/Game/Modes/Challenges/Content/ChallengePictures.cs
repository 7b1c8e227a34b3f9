using Code.Main.RemoteContent;

namespace Code.Challenges.RemoteContent;

/// <summary>How the tab asks for its pictures.</summary>
public static class ChallengePictures
{
    public static IDownloadProvisionDescriptor<Sprite> LoadChallengeGroupPreview(
        this IAssetsProvider provider,
        ChallengeGroupDescriptor group
    ) => provider.Load(group.Preview!, Path.Analytic.Parameter.ChallengeCategory, group.ID, Path.Analytic.Value.Content.Preview);

    public static IDownloadProvisionDescriptor<Sprite> LoadChallengeLevelPreview(
        this IAssetsProvider provider,
        ChallengeLevelDescriptor level
    ) => provider.Load(level.Preview!, Path.Analytic.Parameter.ChallengeLevel, level.UID, Path.Analytic.Value.Content.Preview);

    /// <summary>One of the things that stand for the level's group.</summary>
    public static IDownloadProvisionDescriptor<Sprite> LoadChallengeLevelItem(
        this IAssetsProvider provider,
        ChallengeLevelDescriptor level,
        ContentReference item
    ) => provider.Load(item, Path.Analytic.Parameter.ChallengeLevel, level.UID, Path.Analytic.Value.Content.Item);

    static IDownloadProvisionDescriptor<Sprite> Load(
        this IAssetsProvider provider,
        ContentReference picture,
        string parameter,
        string id,
        string content
    ) => provider.LoadPicture(picture, parameter, id, ChallengesMode.Mode.Type, content);
}
