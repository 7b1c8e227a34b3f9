namespace Code.Data;

/// <inheritdoc cref="IDoubleProgress"/>
public sealed class DoubleProgress(Prefs prefs, CoreConfig order)
    : SideProgress("double_progress", prefs.GetDoubleProgress(), prefs.SetDoubleProgress, order),
        IDoubleProgress
{
    public override ProgressData? GetData(int iter) =>
        iter >= 0 && iter < Order.Progression.Count ? GetData(Order.Progression[iter].ID) : null;
}
