using Roamly.Game.Content.Files;
using Roamly.Illustration.Interface;

namespace Roamly.ContentBuilder;

/// <summary>
/// The tables on which the sheets of matches lie, a cloth for each light: the part behind the sheet and the part before it.
/// </summary>
sealed class TablesJob() : DrawingsJob("versus_tables")
{
    public static TableEntry EntryOf(string light) => new(light, KeyOf(light, "top"), KeyOf(light, "bottom"));

    protected override IEnumerable<(string, Drawing, int)> Drawings =>
        from cloth in new[]
        {
            ("summer", Palette.Coral),
            ("winter", Palette.Sky),
            ("autumn", Palette.Apricot),
            ("wild", Palette.Plum),
        }
        from part in new[] { "top", "bottom" }
        select (KeyOf(cloth.Item1, part), (Drawing)new Tablecloth(cloth.Item2, IsNear: part == "bottom"), 400);

    static string KeyOf(string light, string part) => $"versus/tables/{light}_{part}";
}
