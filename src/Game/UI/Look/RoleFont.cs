using SkiaSharp;

namespace Code.UI.Look;

/// <summary>
/// One of the seven voices of the interface as a font. The language decides between fonts of the system for scripts that our own
/// letters lack.
/// </summary>
public sealed record RoleFont(Art.Role Role, string Language = "") : Font
{
    public override IArtwork Write(string words, Writing manner) =>
        new Drawn(
            new Art.Text(words, manner.Letters, Role)
            {
                Colour = (SKColor)new SKColorF(manner.Colour.Red, manner.Colour.Green, manner.Colour.Blue),
                Align = (Art.Align)manner.Align,
                Column = manner.Column,
                Language = Language,
            }
        );

    /// <summary>The colour in which a role speaks if nobody chooses another.</summary>
    public static Colour ColourOf(Art.Role role) => role >= Art.Role.OutlineMedium ? Art.Palette.Cream : Art.Palette.Ink;
}
