using SkiaSharp;

namespace Code.UI.Look;

/// <summary>One of the seven voices of the interface as a font.</summary>
/// <param name="Language">
/// Some characters look different in Japan and China. Without a word about it, the game's language decides.
/// </param>
public sealed record RoleFont(Art.Role Role, string? Language = null) : Font
{
    /// <summary>The language of the game.</summary>
    public static string Spoken => PelloqManager.Instance.Texts.CurrentLanguage.ToCode();

    public override IArtwork Write(string words, Writing manner) =>
        new Drawn(
            new Art.Text(words, manner.Letters, Role)
            {
                Colour = (SKColor)new SKColorF(manner.Colour.Red, manner.Colour.Green, manner.Colour.Blue),
                Align = (Art.Align)manner.Align,
                Column = manner.Column,
                Language = Language ?? Spoken,
            }
        );

    /// <summary>The colour in which a role speaks if nobody chooses another.</summary>
    public static Colour ColourOf(Art.Role role) => role >= Art.Role.OutlineMedium ? Art.Palette.Cream : Art.Palette.Ink;
}
