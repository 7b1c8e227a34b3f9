namespace Mirvane.PelloqSDK;

/// <summary>Pages for the browser. They lie beside the program.</summary>
public sealed class PelloqPages
{
    public string Support { get; } = Address("help.html");

    public string PrivacyPolicy { get; } = Address("privacy.html");

    /// <summary>Where a few kind words can be left.</summary>
    public string Rating => Support + "#rate";

    static string Address(string page) => new Uri($"{AppContext.BaseDirectory}/pages/{page}").AbsoluteUri;
}
