using System.Numerics;
using SkiaSharp;

namespace Roamly.Engine.Tests.Graphics;

public sealed class ParticleTests : IDisposable
{
    readonly HeadlessHost _host = new(108, 192);
    readonly SceneObject _thing;

    public ParticleTests()
    {
        var canvas = new SceneObject("canvas", rectangle: true);
        canvas.Add<Canvas>();
        _thing = new("thing", canvas.Transform);
    }

    public void Dispose() => _host.Dispose();

    /// <summary>The height at which something white shows, in units from the middle; the lowest and the highest.</summary>
    (float, float) Seen()
    {
        using var picture = _host.Picture();
        var rows = Enumerable
            .Range(0, picture.Height)
            .Where(y => Enumerable.Range(0, picture.Width).Any(x => picture.GetPixel(x, y).Red > 80));
        return (960 - rows.Max() * 10, 960 - rows.Min() * 10);
    }

    [Fact]
    public void They_stay_behind_die_out_and_take_their_object_with_them()
    {
        var trail = _thing.Add<Particles>(trail =>
        {
            (trail.Art, trail.Size, trail.EndScale) = (new Square(), 40, 1);
            (trail.Rate, trail.Lifetime, trail.DestroysObject) = (120, .2f, true);
        });
        _thing.Rect.MoveAnchoredTo(new(0, 600), .1f).With(Ease.Linear);
        _host.Run(6);
        var (lowest, highest) = Seen();
        Assert.InRange(lowest, -30, 80);
        Assert.InRange(highest, 570, 640);
        trail.IsEmitting = false;
        _host.Run(9);
        Assert.False(_thing.IsDestroyed);
        _host.Run(6);
        Assert.True(_thing.IsDestroyed);
        _host.App.World.IsChanged = false;
        _host.Run(3);
        Assert.False(_host.App.World.IsChanged);
    }

    sealed record Square : IArtwork
    {
        public Vector2 Size => new(10);

        public Print Print(float pixelsPerUnit, Vector2 size, ArtState state)
        {
            int side = (int)MathF.Ceiling(size.X * pixelsPerUnit);
            using var surface = SKSurface.Create(new SKImageInfo(side, side));
            surface.Canvas.Clear(SKColors.White);
            return new(surface.Snapshot(), SKRect.Create(side, side), null);
        }
    }
}
