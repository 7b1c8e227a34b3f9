using System.Numerics;

namespace Roamly.Engine;

/// <summary>Shows a sprite in the world.</summary>
public sealed class SpriteRenderer : Visual
{
    EffectValues _values = EffectValues.None;
    Material? _material;
    bool _ownsMaterial;
    Vector2? _size;
    Bounds _bounds;
    int _boundsVersion = -1;

    public Sprite? Sprite
    {
        get;
        set
        {
            field = value;
            Reshaped();
        }
    }

    /// <summary>Multiplied with the sprite.</summary>
    public Colour Colour
    {
        get;
        set
        {
            if (field == value)
                return;
            field = value;
            World.Changed();
        }
    } = Colour.White;

    /// <summary>In which size the sprite is drawn, before the transform: its natural one until another is set.</summary>
    public Vector2 Size
    {
        get => _size ?? Sprite?.Size ?? Vector2.Zero;
        set
        {
            _size = value;
            Reshaped();
        }
    }

    /// <summary>Whether the sprite's border keeps its size when another one is set.</summary>
    public bool IsSliced
    {
        get;
        set
        {
            field = value;
            World.Changed();
        }
    }

    /// <summary>Whether it shows only inside a <see cref="SpriteMask"/>.</summary>
    public bool IsMasked
    {
        get;
        set
        {
            field = value;
            World.Changed();
        }
    }

    /// <summary>The material that it may share with others.</summary>
    public Material? SharedMaterial
    {
        get => _material;
        set
        {
            _material = value;
            _ownsMaterial = false;
            World.Changed();
        }
    }

    /// <summary>Its own material: whoever asks for it may change it, so it is a copy from then on.</summary>
    public Material Material
    {
        get
        {
            if (!_ownsMaterial)
                _material = _material?.Copy() ?? new();
            _ownsMaterial = true;
            return _material!;
        }
        set => SharedMaterial = value;
    }

    public override Bounds Bounds
    {
        get
        {
            if (_boundsVersion != Transform.Version)
            {
                _boundsVersion = Transform.Version;
                _bounds = Bounds.Of(Area, Transform.ToWorld);
            }
            return _bounds;
        }
    }

    /// <summary>The rectangle of the sprite around the object's position.</summary>
    Box Area => new(-(Sprite?.Pivot ?? Vector2.Zero) * Size, Size);

    /// <summary>Copies the values that are set for this renderer alone.</summary>
    public void GetProperties(PropertyBlock block) => block.Values = _values;

    public void SetProperties(PropertyBlock block)
    {
        var before = _values;
        _values = block.Values;
        // Without a graphics card a moving light is not drawn, and nothing has to be for it.
        if (!App.Current.Renderer.HasCard)
            before[Effect.Shine] = _values[Effect.Shine];
        if (!before.Same(_values))
            World.Changed();
    }

    internal override void Draw(Painter painter)
    {
        if (Sprite == null || Colour.Alpha <= 0)
            return;
        painter.Enter(Transform);
        painter.Track(this, Area);
        painter.Draw(Sprite, Area, Colour, _material, _values, IsSliced);
    }

    void Reshaped()
    {
        _boundsVersion = -1;
        World.Changed();
    }
}
