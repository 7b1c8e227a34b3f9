namespace Code.Core;

/// <summary>The order in which the main journey plays its levels.</summary>
public interface ICoreProgressionInfo
{
    IReadOnlyList<LevelDescriptor> Progression { get; }

    /// <summary>The level at this place; the order repeats without end.</summary>
    LevelDescriptor GetLevel(int iter);

    /// <summary>A level of the order by its <see cref="LevelDescriptor.ID"/>.</summary>
    LevelDescriptor? GetLevel(string id);

    /// <summary>Any known level by its <see cref="LevelDescriptor.UID"/>.</summary>
    LevelDescriptor? GetLevelByUid(string uid);

    void SetProgression(IReadOnlyList<string> uids);
}
