/*
 * Gives each edge its own bit, so that edges combine.
 */
namespace Code.UI;

[Flags]
public enum ScreenEdge
{
    None = 0,
    Bottom = 1,
    Left = 2,
    Top = 4,
    Right = 8,
}
