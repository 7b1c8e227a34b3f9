namespace Roamly.Illustration.Interface;

/// <summary>
/// Dusk around something that isn't round, such as the tray or a button. Like <see cref="Dusk"/> it works on what lies below:
/// draw it straight onto the screen.
/// </summary>
public sealed record PaneDusk(SKRect Pane, float Strength = .74f) : Drawing
{
    public float Corner { get; init; } = 52;

    public override SKSize Size => new(1080, 1920);

    public override Reach ReachAt(SKSize size) => default;

    protected override void Paint(Pen pen, SKRect box, State state)
    {
        pen.Canvas.Save();
        var light = Rounded(Pane.Left, Pane.Top, Pane.Width, Pane.Height, Corner);
        pen.Canvas.ClipPath(light, SKClipOperation.Difference, antialias: true);
        new Dusk(Strength).Draw(pen, box, state);
        pen.Canvas.Restore();
    }
}
