namespace Code.Data;

/// <summary>What is remembered of one level. The modes that play known levels keep lists of the same record.</summary>
public sealed class ProgressData
{
    /// <summary>
    /// Stands for the pass in older saves, which do not tell it: what was found then counts in each, until the level is won.
    /// </summary>
    const int AnyLoop = 0;

    /// <summary>The level's <see cref="LevelDescriptor.ID"/>.</summary>
    public string ID = "";

    /// <summary>Won at least once.</summary>
    public bool Complete;

    public bool Unlock;

    /// <summary>Misses and hints of the play under way.</summary>
    public int ErrorCount,
        HintCount,
        NotFreeHintCount;

    /// <summary>The pass through the level order in which it was last won, from 1.</summary>
    public int Loop;

    /// <summary>Seconds spent in the play under way.</summary>
    public double Time;

    /// <summary>Seconds on the level's clock.</summary>
    public double EndTime;

    public int Life;

    /// <summary>Identifiers of the items found in the play under way.</summary>
    public List<string> FindItem = [];

    /// <summary>The pass of that play.</summary>
    public int FindLoop = AnyLoop;

    /// <summary>What was found in plays of other passes, where other things hide.</summary>
    public Dictionary<int, List<string>> OtherFinds = [];

    public LevelPackDataSave PackData = new();

    public IEnumerable<List<string>> AllFinds => OtherFinds.Values.Append(FindItem);

    public IReadOnlyList<string> FindsIn(int loop) => Kept(loop) ?? Kept(AnyLoop) ?? [];

    /// <summary>Makes the play of this pass the one under way, and returns what was found in it.</summary>
    public List<string> Resume(int loop)
    {
        if (loop == FindLoop)
            return FindItem;
        List<string> found = [.. FindsIn(loop)];
        OtherFinds[FindLoop] = FindItem;
        OtherFinds.Remove(loop);
        FindLoop = loop;
        return FindItem = found;
    }

    /// <summary>The level is won, and begins anew the next time.</summary>
    public void ClearFinds()
    {
        FindItem.Clear();
        OtherFinds.Remove(AnyLoop);
    }

    List<string>? Kept(int loop) => loop == FindLoop ? FindItem : OtherFinds.GetValueOrDefault(loop);
}
