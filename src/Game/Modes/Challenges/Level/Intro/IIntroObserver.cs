namespace Code.Challenges;

/// <summary>Knows when the player has read what is to be found.</summary>
public interface IIntroObserver
{
    event Action OnIntroComplete;
}
