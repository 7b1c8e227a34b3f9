using Code.Daily;
using Code.Logic;

namespace Code.Core.PvP;

/// <summary>Counts won matches. What was found is forgotten: nobody goes on with a match later.</summary>
public sealed class SavePvPLevelData(IPrefs prefs) : ISaveProgress
{
    public void SaveItem(IPickableItem item) { }

    public void SaveLevel()
    {
        var progress = prefs.GetPvPProgress();
        progress.Win++;
        prefs.SetPvPProgress(progress);
    }
}
