using Code.Data;
using Code.Logic;

namespace Code.Airplane;

/// <inheritdoc cref="IAirplane"/>
public sealed class Airplane(Prefs prefs, IProgress progress) : IAirplane
{
    public void SetStartLevelIter(int iter) => prefs.SetMetaIter(iter);

    /// <summary>Where the player looked last, or else where they have come to.</summary>
    public int GetStartLevelIter() => prefs.HasMetaIter() ? prefs.GetMetaIter() : progress.GetIter();
}
