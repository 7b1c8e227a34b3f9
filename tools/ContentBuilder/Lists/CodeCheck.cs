using System.Text.RegularExpressions;

namespace Roamly.ContentBuilder;

/// <summary>
/// Looks through the game's code for texts and sounds that it asks for by name, so that none is found missing by a player.
/// </summary>
static partial class CodeCheck
{
    public static void Run(Repository repository, TextTables texts, SoundList sounds)
    {
        foreach (string file in repository.List("src/Game").Where(path => path.EndsWith(".cs")))
        {
            int number = 0;
            foreach (string line in File.ReadLines(repository.At(file)))
            {
                number++;
                foreach (Match match in Word().Matches(line))
                    texts.Hear(match.Groups[1].Value);
                foreach (Match match in Text().Matches(line))
                    texts.Demand(match.Groups[1].Value, file, number);
                foreach (Match match in Sound().Matches(line))
                    sounds.Demand(match.Groups[1].Value, file, number);
            }
        }
    }

    [GeneratedRegex("\"([a-z0-9_]+)\"")]
    private static partial Regex Word();

    [GeneratedRegex("\"(ui_[a-z0-9_]+)\"")]
    private static partial Regex Text();

    [GeneratedRegex("\"((?:sounds|music)/[a-z0-9_]+)\"")]
    private static partial Regex Sound();
}
