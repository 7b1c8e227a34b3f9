using Roamly.Engine;
using Roamly.Game.Content.Files;

namespace Roamly.ContentBuilder;

/// <summary>The texts of all languages.</summary>
sealed class TextsJob(TextTables tables) : Job("texts")
{
    public override IReadOnlyList<string> Inputs => ["content/texts", "src/Game/Content/Files", "tools/ContentBuilder/Lists"];

    public override IEnumerable<Pack> Make() => [new("texts", [.. tables.Languages.Select(File)])];

    static BundleFile File(Recipe language)
    {
        var texts = language.Names.ToDictionary(key => key, language.Text);
        return new($"texts/{language.Name}", "Texts", DataFile.Write(new TextFile(language.Name, texts)));
    }
}
