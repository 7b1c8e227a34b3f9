using Code.Data;
using Code.Logic;

namespace Code.Core.BWMode;

/// <inheritdoc cref="IBWProgress"/>
public sealed class BWProgress(Prefs prefs, CoreConfig order)
    : SideProgress("black_and_white_progress", prefs.GetBWProgress(), prefs.SetBWProgress, order),
        IBWProgress
{
    /// <summary>Places before the first and after the last one count as these.</summary>
    public override ProgressData GetData(int iter) =>
        GetData(Order.Progression[Math.Clamp(iter, 0, Order.Progression.Count - 1)].ID);
}
