namespace Code.Airplane;

/// <inheritdoc cref="IAirplane"/>
public sealed class Airplane(Prefs prefs, IProgress progress) : IAirplane
{
    public void SetStartLevelIter(int iter) => prefs.SetMetaIter(iter);

    /// <summary>Where the player looked last. Who has looked ahead does not begin the next visit before a locked place.</summary>
    public int GetStartLevelIter() =>
        prefs.HasMetaIter() ? Math.Min(prefs.GetMetaIter(), progress.GetIter()) : progress.GetIter();
}
