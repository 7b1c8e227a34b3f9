using System.Text.RegularExpressions;

namespace Roamly.Illustration.Interface;

/// <summary>
/// Words of which some have a colour of their own: "&lt;color=#F92357&gt;Mira&lt;/color&gt; challenges you". Letters that have
/// another colour are found by their place in the plain words.
/// </summary>
sealed partial record Coloured(string Plain, IReadOnlyList<(int From, int To, SKColor Colour)> Parts)
{
    public static Coloured Read(string words)
    {
        if (!words.Contains("<color=", StringComparison.Ordinal))
            return new(words, []);
        var parts = new List<(int, int, SKColor)>();
        string plain = "";
        int read = 0;
        foreach (Match mark in Mark().Matches(words))
        {
            plain += words[read..mark.Index];
            read = mark.Index + mark.Length;
            string inside = mark.Groups["words"].Value;
            parts.Add((plain.Length, plain.Length + inside.Length, SKColor.Parse(mark.Groups["colour"].Value)));
            plain += inside;
        }
        return new(plain + words[read..], parts);
    }

    /// <summary>The colour of the letter at this place, or none of its own.</summary>
    public SKColor? At(int place)
    {
        foreach (var (from, to, colour) in Parts)
            if (place >= from && place < to)
                return colour;
        return null;
    }

    [GeneratedRegex("<color=(?<colour>#[0-9a-fA-F]{6,8})>(?<words>.*?)</color>", RegexOptions.Singleline)]
    private static partial Regex Mark();
}
