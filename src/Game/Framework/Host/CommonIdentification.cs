namespace Mirvane.Foundation;

/// <summary>Asks the service that was registered last.</summary>
public sealed class CommonIdentification : IIdentification
{
    public bool IsAvailable
    {
        get
        {
            bool available = AppHost.ServiceContainer.GetService<IIdentificationService>() != null;
            Log($"availability: {available}");
            return available;
        }
    }

    public string? UserID
    {
        get
        {
            Log("trying to get user ID");
            string? id = AppHost.ServiceContainer.GetService<IIdentificationService>()?.UserID;
            if (id != null)
                Log($"user ID: '{id}'");
            return id;
        }
    }

    static void Log(string text) => AppHost.Logging.Log(LoggingModules.Identification, "[Foundation.Identification] " + text);
}
