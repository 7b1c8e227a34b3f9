namespace Code.Logic;

/// <summary>A loaded level whose things can be put elsewhere.</summary>
public interface IRandomLevel
{
    IRandomLevelFacade GetInstance();
}
