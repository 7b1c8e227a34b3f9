using System.Numerics;

namespace Roamly.Engine;

/// <summary>
/// Many small copies of an artwork that fly, turn, shrink and fade for a moment: sparks, confetti, a trail. They stay where they
/// are when the object moves on.
/// </summary>
public sealed class Particles : ArtGraphic
{
    readonly List<Particle> _all = [];
    Vector2 _last;
    float _due;

    public Particles() => TakesHits = false;

    public IArtwork Art { get; set; } = null!;

    /// <summary>The width of each at its beginning, in units of the object's place.</summary>
    public float Size { get; set; } = 40;

    /// <summary>How large it is at its end, as a share of its size.</summary>
    public float EndScale { get; set; }

    /// <summary>How visible it is at its beginning; at its end it is gone.</summary>
    public float Alpha { get; set; } = 1;

    /// <summary>Seconds for which each lives.</summary>
    public float Lifetime { get; set; } = .5f;

    /// <summary>How many appear at once, when the object does.</summary>
    public int Burst { get; set; }

    /// <summary>How many appear in a second.</summary>
    public float Rate { get; set; }

    /// <summary>Around the object appear new ones, up to so far away.</summary>
    public float Spread { get; set; }

    /// <summary>Units a second, in any direction.</summary>
    public float Speed { get; set; }

    /// <summary>By how much they fall faster in each second.</summary>
    public float Weight { get; set; }

    /// <summary>Degrees a second at most, either way round.</summary>
    public float Spin { get; set; }

    /// <summary>Whether new ones appear. Those that are there live on.</summary>
    public bool IsEmitting { get; set; } = true;

    /// <summary>Whether the object goes with the last of them.</summary>
    public bool DestroysObject { get; set; }

    Vector2 Place => new(Transform.Position.X, Transform.Position.Y);

    protected internal override void OnEnabled()
    {
        _last = Place;
        for (int i = 0; i < Burst; i++)
            Emit(_last);
    }

    protected internal override void OnLateUpdate()
    {
        float seconds = Time.Delta;
        for (int i = _all.Count - 1; i >= 0; i--)
            if (!Live(i, seconds))
                _all.RemoveAt(i);
        // A fast object leaves an even trail, not a heap for each frame.
        _due += IsEmitting ? Rate * seconds : 0;
        for (int left = (int)_due; left > 0; left--)
            Emit(Vector2.Lerp(Place, _last, (left - 1) / _due));
        _due -= (int)_due;
        _last = Place;
        if (_all.Count > 0)
            World.Changed();
        else if (DestroysObject && (!IsEmitting || Rate == 0))
            Object.Destroy();
    }

    internal override void Draw(Painter painter)
    {
        var toLocal = Transform.ToLocal;
        var area = Box.Around(Vector2.Zero, new(Size, Size * Art.Size.Y / Art.Size.X));
        foreach (var one in _all)
        {
            var place = Vector2.Transform(one.Place, toLocal);
            float age = one.Age / Lifetime,
                scale = float.Lerp(1, EndScale, age);
            var canvas = painter.Canvas;
            canvas.Save();
            canvas.Translate(place.X, -place.Y);
            canvas.RotateDegrees(-one.Angle);
            canvas.Scale(scale);
            Show(painter, Art, area, ArtState.Normal, Colour.Fade(Alpha * (1 - age)));
            canvas.Restore();
        }
    }

    void Emit(Vector2 place)
    {
        float scale = Transform.Scale.X;
        _all.Add(
            new()
            {
                Place = place + Chance.InCircle() * Spread * scale,
                Way = Chance.InCircle() * Speed * scale,
                Angle = Spin == 0 ? 0 : Chance.Range(0f, 360f),
                Turn = Chance.Range(-Spin, Spin),
            }
        );
    }

    bool Live(int index, float seconds)
    {
        var one = _all[index];
        one.Age += seconds;
        one.Way.Y -= Weight * Transform.Scale.Y * seconds;
        one.Place += one.Way * seconds;
        one.Angle += one.Turn * seconds;
        _all[index] = one;
        return one.Age < Lifetime;
    }

    struct Particle
    {
        public Vector2 Place,
            Way;

        public float Angle,
            Turn,
            Age;
    }
}
