namespace Code.Logic;

/// <summary>Brings taps to what lies under them.</summary>
public interface IClickDispatcher
{
    /// <summary>While it is held, taps are ignored.</summary>
    SharedLock Lock { get; }
}
