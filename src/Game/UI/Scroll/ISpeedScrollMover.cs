namespace Code.UI.Scroll;

/// <summary>Lets a scroll run on by itself.</summary>
public interface ISpeedScrollMover
{
    /// <summary>Units a second; more than 0 leads back to what came before.</summary>
    void SetSpeed(float speed);

    /// <summary>Makes it run so many units further than it would.</summary>
    void Push(float way);
}
