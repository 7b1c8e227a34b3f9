namespace Code.Services.Localization;

/// <summary>
/// Prepares the letters of a language on another thread. A window would stutter if it were the first to show fifty Chinese
/// characters.
/// </summary>
static class FirstLetters
{
    /// <summary>All roles of some come before the next: what the first screens say stands first in the texts.</summary>
    const int AtOnce = 50;

    public static async Task Prepare(PelloqTexts texts)
    {
        string language = texts.CurrentLanguage.ToCode();
        var letters = texts.Letters(names: false).Chunk(AtOnce).ToArray();
        // What is about to be drawn comes first.
        await Step.NextFrame();
        await Task.Run(() =>
        {
            foreach (char[] some in letters)
                Art.Text.Prepare(new(some), language);
        });
    }
}
