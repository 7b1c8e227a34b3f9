namespace Roamly.Illustration.Interface;

/// <summary>A stripe of light that runs over something polished.</summary>
public sealed record Gleam : Drawing
{
    /// <summary>How far it leans to the right.</summary>
    const float Slant = .45f;

    public override SKSize Size => new(150, 140);

    public override Reach ReachAt(SKSize size) => default;

    protected override void Paint(Pen pen, SKRect box, State state)
    {
        void Stripe(float from, float to, float strength)
        {
            float room = box.Width - box.Height * Slant,
                left = box.Left + room * from,
                right = box.Left + room * to,
                lean = box.Height * Slant;
            pen.Flat(
                Polygon([new(left + lean, box.Top), new(right + lean, box.Top), new(right, box.Bottom), new(left, box.Bottom)]),
                Palette.Cream.Fade(strength)
            );
        }
        Stripe(0, .62f, .4f);
        Stripe(.78f, 1, .3f);
    }
}
