using System.Text.Json;

namespace Code.Logic;

/// <summary>
/// Reads the records that the game has saved as texts. A damaged one must not stop the start: as it was it is kept under a spare
/// key, and the player goes on with all of it that can be read.
/// </summary>
public static class SavedRecord
{
    /// <summary>The record in a text, or none when the text is empty or cannot be read at all.</summary>
    /// <param name="key">The key that the text was saved under.</param>
    public static T? Read<T>(string key, string text)
        where T : class
    {
        try
        {
            return Json.Read<T>(text, problem => SetAside(key, text, problem));
        }
        catch (JsonException error)
        {
            SetAside(key, text, error.Message);
            return null;
        }
    }

    public static void SetAside(string key, string text, string problem)
    {
        Log.Error($"The saved '{key}' is damaged and kept as '{key}_damaged': {problem}");
        App.Current.Store.Set(key + "_damaged", text);
    }
}
