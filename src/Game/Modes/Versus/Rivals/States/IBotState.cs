namespace Code.Core.PvP;

/// <summary>One way in which the rival plays.</summary>
public interface IBotState
{
    void Enter();

    void Exit();
}
