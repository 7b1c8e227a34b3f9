namespace Code.Services.Localization;

public static class LocalizationExtensions
{
    /// <summary>
    /// The text of an id with values in the places of {0} and so on. If it has several forms, divided by "|", the first value
    /// decides: "1 thing", "2 things".
    /// </summary>
    public static string? Get(this ILocalization texts, string id, params object?[] values)
    {
        if (texts.GetLocalizedString(id) is not { } text)
            return null;
        if (values is [int number, ..] && text.Contains('|'))
            text = NumberForms.Choose(text.Split('|'), number, texts.Culture).Trim();
        return values.Length == 0 ? text : string.Format(texts.Culture, text, values);
    }

    /// <summary>
    /// Shows a text with values in a label, and again when the language changes. Without the text it shows the id.
    /// </summary>
    public static void Write(this ILocalization texts, Label label, string id, params object?[] values) =>
        texts.Write(label, () => texts.Get(id, values) ?? id);

    /// <summary>Shows what is put together from several texts.</summary>
    public static void Write(this ILocalization texts, Label label, Func<string?> words)
    {
        var picker =
            label.Object.Get<LocalizationPicker>() ?? label.Object.Add<LocalizationPicker>(picker => picker.Text = label);
        picker.Follow(texts, words);
    }
}
