namespace Code.Logic;

/// <summary>How much of each level of the journey there is to find.</summary>
public interface ILevelPack
{
    LevelPackData GetPack(int iter);
}
