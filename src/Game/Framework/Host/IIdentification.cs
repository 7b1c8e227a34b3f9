namespace Mirvane.Foundation;

/// <summary>Who the player is, if some service knows.</summary>
public interface IIdentification
{
    bool IsAvailable { get; }
    string? UserID { get; }
}

/// <summary>A service that knows players.</summary>
public interface IIdentificationService
{
    string UserID { get; }
}
