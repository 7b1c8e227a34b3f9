namespace Code.Airplane;

/// <summary>The journey from a level that was just won to the next one.</summary>
public interface ICompleteAnimation
{
    event Action Completed;
}
