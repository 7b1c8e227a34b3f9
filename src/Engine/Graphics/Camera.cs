using System.Numerics;

namespace Roamly.Engine;

/// <summary>Looks at the world without perspective. Cameras draw one after the other, the lowest <see cref="Depth"/> first.</summary>
public sealed class Camera : Component
{
    /// <summary>Half the height of what it sees, in units of the world.</summary>
    public float OrthographicSize
    {
        get;
        set
        {
            field = value;
            World.Changed();
        }
    } = 5;

    /// <summary>Width by height of what it sees, taken anew from the screen at each call.</summary>
    public float Aspect => App.Current.Screen.Width / Screen.Height;

    public int Depth { get; set; }

    /// <summary>Which layers of objects it sees: see <see cref="Layers.Mask"/>.</summary>
    public int LayerMask { get; set; } = Layers.All;

    /// <summary>What it fills its picture with first; clear leaves what other cameras have drawn.</summary>
    public Colour Background { get; set; } = Colour.Clear;

    /// <summary>Height of its picture on the screen, in units of the screen.</summary>
    public float ScreenHeight => Screen.Height;

    /// <summary>The rectangle of the world that it sees.</summary>
    public Box View => Box.Around(Flat(Transform.Position), new(2 * OrthographicSize * Aspect, 2 * OrthographicSize));

    /// <summary>From the world to the screen; z is the distance from the camera.</summary>
    public Vector3 WorldToScreen(Vector3 point)
    {
        var view = View;
        var share = (Flat(point) - view.Min) / view.Size * App.Current.Screen.Size;
        return new(share, point.Z - Transform.Position.Z);
    }

    /// <summary>From the screen to the world, at the depth z in front of the camera.</summary>
    public Vector3 ScreenToWorld(Vector3 point) =>
        ViewportToWorld(new(Flat(point) / App.Current.Screen.Size, point.Z));

    /// <summary>The same from shares of the screen, (0, 0) to (1, 1).</summary>
    public Vector3 ViewportToWorld(Vector3 share)
    {
        var view = View;
        return new(view.Min + Flat(share) * view.Size, Transform.Position.Z + share.Z);
    }

    protected internal override void OnEnabled() => App.Current.Renderer.Add(this);

    protected internal override void OnDisabled() => App.Current.Renderer.Remove(this);

    /// <summary>From the world to pixels of the window.</summary>
    internal Matrix4x4 ToPixels(Screen screen)
    {
        var view = View;
        var scale = screen.Pixels.Size / view.Size;
        return Matrix4x4.CreateTranslation(-view.Min.X, -view.Max.Y, 0)
            * Matrix4x4.CreateScale(scale.X, -scale.Y, 1)
            * Matrix4x4.CreateTranslation(screen.Pixels.Min.X, screen.Pixels.Min.Y, 0);
    }

    static Vector2 Flat(Vector3 point) => new(point.X, point.Y);
}
