namespace Code.Airplane;

/// <summary>Tells which places can be played again in other modes, once they are finished.</summary>
/// <param name="from">How many places must have been finished first, or 0 when there is no other way to play.</param>
public sealed class AdditionalModes(int from, IProgress progress, ILevelMode modes, CoreConfig order)
{
    /// <summary>A place that the journey itself plays in another mode has only that.</summary>
    public bool AreAt(int iter) => from != 0 && progress.GetIter() >= from && modes.Get(order.GetLevel(iter).ID) == Mode.Default;
}
