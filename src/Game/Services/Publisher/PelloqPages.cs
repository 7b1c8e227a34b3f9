using System.IO;
using Path = System.IO.Path;

namespace Mirvane.PelloqSDK;

/// <summary>Pages for the browser, in the player's language. They lie beside the program.</summary>
public sealed class PelloqPages(PelloqTexts texts)
{
    public string Support => Address("help.html");

    public string PrivacyPolicy => Address("privacy.html");

    /// <summary>Where a few kind words can be left.</summary>
    public string Rating => Support + "#rate";

    string Address(string page)
    {
        string folder = Path.Combine(AppContext.BaseDirectory, "pages"),
            own = Path.Combine(folder, texts.CurrentLanguage.ToCode(), page);
        return new Uri(File.Exists(own) ? own : Path.Combine(folder, "en", page)).AbsoluteUri;
    }
}
