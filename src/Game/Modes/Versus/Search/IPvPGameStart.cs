namespace Code.Core.PvP;

/// <summary>Says when both sides may search.</summary>
public interface IPvPGameStart
{
    event Action? GameStart;
}
