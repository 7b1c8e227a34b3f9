using System.Text.Json;

namespace Code.Logic;

/// <summary>
/// Reads the records that the game has saved as texts. A damaged one must not stop the start: it is kept under a spare key, and the
/// player goes on without it.
/// </summary>
public static class SavedRecord
{
    /// <summary>The record in a text, or none when the text is empty or damaged.</summary>
    /// <param name="key">The key that the text was saved under.</param>
    public static T? Read<T>(string key, string text)
        where T : class
    {
        try
        {
            return Json.Read<T>(text);
        }
        catch (JsonException error)
        {
            SetAside(key, text, error);
            return null;
        }
    }

    public static void SetAside(string key, string text, Exception error)
    {
        Log.Error($"The saved '{key}' cannot be read and is kept as '{key}_damaged': {error.Message}");
        App.Current.Store.Set(key + "_damaged", text);
    }
}
