namespace Code.Airplane;

/// <summary>Tells whether finished places can be played again in other forms.</summary>
/// <param name="from">How many places must have been finished first, or 0 when there is no other way to play.</param>
public sealed class AdditionalModes(int from, IProgress progress)
{
    public bool AreOpen => from != 0 && progress.GetIter() >= from;
}
