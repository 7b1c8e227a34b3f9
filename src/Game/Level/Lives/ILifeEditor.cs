namespace Code.Core.Life;

/// <summary>Holds back what a miss costs, in lives or in time. Levels without such a rule have none.</summary>
public interface ILifeEditor
{
    void Start();

    void Stop();
}
