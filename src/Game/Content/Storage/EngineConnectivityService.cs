/*
 * Maps the engine's kind of network to the game's three states at each access; a kind not named
 * here counts as none.
 */
namespace Code.Services.Addressables;

public sealed class EngineConnectivityService : IConnectivityService
{
    public InternetStatus InternetStatus =>
        App.Current.Computer.Internet() switch
        {
            Internet.LocalNetwork => InternetStatus.Available,
            Internet.Mobile => InternetStatus.Limited,
            _ => InternetStatus.NotAvailable,
        };
}
