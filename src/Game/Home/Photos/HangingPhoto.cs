namespace Code.Airplane;

/// <summary>A photo that is pegged to the line, and how it looks on its way along it.</summary>
public sealed class HangingPhoto : Component
{
    /// <summary>Papers of nearly the same height share a print.</summary>
    const float Fold = 4,
        PadlockBeside = .864f;

    /// <summary>The whole photo with its pegs. It hangs by the middle of its upper edge.</summary>
    public RectTransform Card = null!;

    public Image Paper = null!;

    public CanvasGroup Caption = null!;

    /// <summary>Shows on neighbours only where they are seen whole.</summary>
    public CanvasGroup Stamp = null!;

    public Transform Padlock = null!;

    /// <param name="way">How many pages it is away from the middle.</param>
    /// <param name="swing">How far it swings now, in degrees.</param>
    public void Hang(Art.Vista vista, float way, float swing)
    {
        var line = new LineShape(vista, way);
        // The row moves by whole pages; the photo lies beside its place in the row as far as the line asks for it.
        Card.AnchoredPosition = new(Row.PageWidth / 2 + line.X - way * Row.PageWidth, LineShape.Top - line.Y);
        Card.LocalScale = new(line.Scale, line.Scale, 1);
        Card.LocalAngle = line.Angle + swing;
        Paper.Rect.Height = MathF.Round(line.Height / Fold) * Fold;
        Caption.Alpha = line.Caption;
        Stamp.Alpha = vista.Wide ? 1 : line.Caption;
        Padlock.LocalScale = new(float.Lerp(1, vista.Wide ? PadlockBeside : 1, line.Beside));
    }
}
