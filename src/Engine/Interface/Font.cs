using System.Numerics;

namespace Roamly.Engine;

/// <summary>Where a line stands in its rectangle.</summary>
public enum TextAlign
{
    Left,
    Centre,
    Right,
}

/// <summary>
/// How words are written: height of the letters in units, colour, and the width at which lines break (0: never).
/// </summary>
public readonly record struct Writing(float Letters, Colour Colour, TextAlign Align = TextAlign.Centre, float Column = 0);

/// <summary>
/// Letters of one cut, with the outline and shadow that belong to it. Equal fonts write alike. The engine has none of its own:
/// the program brings them.
/// </summary>
public abstract record Font
{
    /// <summary>The words as an artwork. In a rectangle that is too small for them they shrink.</summary>
    public abstract IArtwork Write(string words, Writing manner);
}
