namespace Code.Logic;

/// <summary>A part of a level that begins when the curtain is out of sight.</summary>
public interface IStartGame
{
    void StartGame();
}
