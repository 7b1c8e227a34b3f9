namespace Code.Airplane;

/// <summary>Counts what this player has found in a place of the journey, and what there is to find.</summary>
public sealed class FoundReader(ILevelPack packs, IProgress progress, ICompleteReader reader, ILevelMode modes, CoreConfig order)
{
    public (int Found, int All) At(int iter)
    {
        var level = order.GetLevel(iter);
        var pack = packs.GetPack(iter);
        int all = modes.Get(level.ID) == Mode.Double ? pack.CountInPairs : pack.CountIn(level);
        return (reader.IsCompleted(iter) ? all : Math.Min(all, progress.GetData(level.ID).FindItem.Count), all);
    }
}
