namespace Code.Services.Addressables;

public enum InternetStatus
{
    NotAvailable,

    /// <summary>Through a mobile network.</summary>
    Limited,

    /// <summary>Through a local network.</summary>
    Available,
}

public interface IConnectivityService
{
    /// <summary>Asked anew at each call.</summary>
    InternetStatus InternetStatus { get; }
}

public static class ConnectivityServiceExtensions
{
    public static bool IsAnyInternetAvailable(this IConnectivityService connectivity) =>
        connectivity.InternetStatus != InternetStatus.NotAvailable;
}
