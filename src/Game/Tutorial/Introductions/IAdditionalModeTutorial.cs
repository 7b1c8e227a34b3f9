namespace Code.Tutorial;

/// <summary>Leads to the place that can be played in a new way.</summary>
public interface IAdditionalModeTutorial
{
    void Trigger();
}
