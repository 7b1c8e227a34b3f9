namespace Code.Core.Timer;

/// <summary>The clock of the journey: the seconds that a level has where it is played for time instead of lives.</summary>
public interface ITimer
{
    /// <summary>Raised once when there are none left.</summary>
    event Action? WakeUp;

    double GetTotalSeconds();

    /// <summary>Whether time passes at this moment.</summary>
    bool IsActive();

    void AddTime(double seconds);

    void RemoveTime(double seconds);

    /// <summary>Lets time pass, or holds it.</summary>
    void ChangeFocus(bool hasFocus);
}
