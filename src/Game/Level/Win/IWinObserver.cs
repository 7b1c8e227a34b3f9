namespace Code.Logic;

/// <summary>Tells that everything is found.</summary>
public interface IWinObserver
{
    /// <summary>Stays true once the win was announced.</summary>
    bool IsCompleted { get; }

    event Action? Win;
}
