using System.Text.Json;

namespace Code.Core.PvP;

/// <inheritdoc cref="ILocationTracker"/>
/// <remarks>
/// What a web service says is remembered for good. Without one, or without its answer, the country for which the system is set
/// counts until the next start.
/// </remarks>
public sealed class PvPLocationTracker(Prefs prefs, PvPLocationTracker.Settings settings) : ILocationTracker
{
    static readonly TimeSpan Patience = TimeSpan.FromSeconds(5);

    readonly Computer _computer = App.Current.Computer;
    Task<string>? _code;

    public async Task<string> GetCountryCodeAsync(CancellationToken token)
    {
        string code = await (_code ??= FindAsync());
        token.ThrowIfCancellationRequested();
        return code;
    }

    async Task<string> FindAsync()
    {
        if (prefs.HasCountryCodeData())
            return prefs.GetCountryCodeData();
        if (await AskAsync() is not { Length: > 0 } code)
            return _computer.Region;
        prefs.SetCountryCodeData(code);
        return code;
    }

    /// <summary>One question in each run of the game.</summary>
    async Task<string?> AskAsync()
    {
        if (settings.Address == "")
            return null;
        if (!Uri.TryCreate(settings.Address, UriKind.Absolute, out var uri) || !ContentServer.IsSafe(uri))
        {
            Log.Warning($"Nobody asks '{settings.Address}' for the player's country: it takes an address with https.");
            return null;
        }
        try
        {
            return Json.Read<Data>(await _computer.Get(settings.Address, Patience))?.countryCode;
        }
        catch (JsonException error)
        {
            Report(Path.Analytic.Crash.NotValidJson, error);
        }
        catch (Exception error)
        {
            Report(Path.Analytic.Crash.BadInternetConnection, error);
        }
        return null;
    }

    static void Report(string trouble, Exception error) =>
        PelloqManager.Instance.Tracking.Track(Path.Analytic.Crash.Event, trouble, error.Message);

    public sealed class Settings
    {
        /// <summary>Answers with a record that has a "countryCode". Empty, since the game promises to ask nobody.</summary>
        public string Address = "";
    }

    /// <summary>The answer. Its name is that of the web service.</summary>
    sealed class Data
    {
        public string countryCode = "";
    }
}
