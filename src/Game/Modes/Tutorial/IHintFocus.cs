namespace Code.Tutorial;

/// <summary>Lets the player use the magnifier once, which ends the lessons.</summary>
public interface IHintFocus
{
    void Activate();
}
