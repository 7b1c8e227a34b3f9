/*
 * Remembers whether the player is online and acts only when that changes: a loss opens a dialog to
 * retry or go to the menu, a return raises ConnectionRecovered. Matches with AI skip the check.
 */
namespace Code.Core.PvP;

/// <inheritdoc cref="IPvPConnection"/>
public sealed class PvPConnection(
    IConnectivityService connectivity,
    IWindowFactory windows,
    ISceneLoader scenes,
    PvPCoreConfig match
) : IPvPConnection, IPvPInternetEditor
{
    public event Action? ConnectionRecovered;

    public bool HasConnection { get; private set; } = true;

    public void UpdateConnection()
    {
        if (match.WithAI)
            return;
        bool isOnline = connectivity.IsAnyInternetAvailable();
        if (HasConnection && !isOnline)
            LostConnection();
        else if (!HasConnection && isOnline)
        {
            // Set before the event, so that handlers already read true.
            HasConnection = true;
            ConnectionRecovered?.Invoke();
        }
    }

    public void LostConnection()
    {
        HasConnection = false;
        var dialog = windows.CreateWindow<IDialog>(Window.PvPNoInternet, includeSafeArea: false);
        dialog.SetAcceptCallback(CheckConnection);
        dialog.SetDenyCallback(() => scenes.LoadMenu().Forget());
    }

    void CheckConnection()
    {
        UpdateConnection();
        // UpdateConnection does nothing while the state stays offline, so the dialog must be
        // reopened here.
        if (!HasConnection)
            LostConnection();
    }
}
