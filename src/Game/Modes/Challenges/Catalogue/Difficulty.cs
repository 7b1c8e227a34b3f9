namespace Code.Challenges;

public enum Difficulty
{
    None,
    Easy,
    Medium,
    Hard,
}
