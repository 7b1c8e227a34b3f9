namespace Code.Airplane;

/// <summary>Tells how far the player has come on the journey, whose places are counted on from pass to pass.</summary>
public interface ICompleteReader
{
    /// <summary>Whether the level of this place was won in its pass, or in a later one.</summary>
    bool IsCompleted(int iter);

    /// <summary>Whether the player has come as far as this place.</summary>
    bool IsUnlocked(int iter);
}
