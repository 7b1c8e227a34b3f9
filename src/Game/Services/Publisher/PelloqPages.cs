namespace Mirvane.PelloqSDK;

/// <summary>Pages for the browser. They lie beside the program.</summary>
public sealed class PelloqPages
{
    public string PrivacyPolicy { get; } = Address("privacy.html");

    public void OpenSupport() => App.Current.Computer.Open(Address("help.html"));

    static string Address(string page) => new Uri($"{AppContext.BaseDirectory}/pages/{page}").AbsoluteUri;
}
