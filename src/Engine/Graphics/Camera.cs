using System.Numerics;

namespace Roamly.Engine;

/// <summary>
/// Looks at the world without perspective. Cameras draw one after the other, the lowest <see cref="Depth"/> first.
/// </summary>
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

    /// <summary>
    /// Where it draws instead of the screen. All sizes and points of the screen are then pixels of the texture.
    /// </summary>
    public RenderTexture? Target { get; set; }

    /// <summary>Width by height of what it sees, taken anew at each call.</summary>
    public float Aspect => ScreenSize.X / ScreenSize.Y;

    public int Depth
    {
        get;
        set
        {
            field = value;
            App.Current.Renderer.SortCameras();
        }
    }

    /// <summary>Which layers of objects it sees: see <see cref="Layers.Mask"/>.</summary>
    public int LayerMask
    {
        get;
        set
        {
            field = value;
            // One that only draws on request changes this all the time, and nobody sees it before the request.
            if (IsLive)
                World.Changed();
        }
    } = Layers.All;

    /// <summary>What it fills its picture with first; clear leaves what other cameras have drawn.</summary>
    public Colour Background
    {
        get;
        set
        {
            field = value;
            World.Changed();
        }
    } = Colour.Clear;

    /// <summary>What is done to its finished picture; nothing, if none is set.</summary>
    public Finish? Finish
    {
        get;
        set
        {
            field = value;
            World.Changed();
        }
    }

    /// <summary>Height of its picture on the screen, in units of the screen.</summary>
    public float ScreenHeight => ScreenSize.Y;

    Vector2 ScreenSize => Target?.Size ?? App.Current.Screen.Size;

    /// <summary>The rectangle of the world that it sees.</summary>
    public Box View => Box.Around(Flat(Transform.Position), new(2 * OrthographicSize * Aspect, 2 * OrthographicSize));

    /// <summary>From the world to the screen; z is the distance from the camera.</summary>
    public Vector3 WorldToScreen(Vector3 point)
    {
        var view = View;
        var share = (Flat(point) - view.Min) / view.Size * ScreenSize;
        return new(share, point.Z - Transform.Position.Z);
    }

    /// <summary>From the screen to the world, at the depth z in front of the camera.</summary>
    public Vector3 ScreenToWorld(Vector3 point) => ViewportToWorld(new(Flat(point) / ScreenSize, point.Z));

    /// <summary>The same from shares of the screen, (0, 0) to (1, 1). At depth 0 begins all that it sees.</summary>
    public Vector3 ViewportToWorld(Vector3 share)
    {
        var view = View;
        return new(view.Min + Flat(share) * view.Size, Transform.Position.Z + share.Z);
    }

    /// <summary>
    /// Draws into its target with the next picture of the screen, also when it is switched off, with the layers that it sees now.
    /// </summary>
    public void Render() =>
        App.Current.Renderer.Request(
            this,
            Target ?? throw new InvalidOperationException($"The camera '{Object.Name}' has nothing to draw into.")
        );

    protected internal override void OnEnabled() => App.Current.Renderer.Add(this);

    protected internal override void OnDisabled() => App.Current.Renderer.Remove(this);

    /// <summary>From the world to a rectangle of pixels, which count downwards.</summary>
    internal Matrix4x4 ToPixels(Box pixels)
    {
        var view = View;
        var scale = pixels.Size / view.Size;
        return Matrix4x4.CreateTranslation(-view.Min.X, -view.Max.Y, 0)
            * Matrix4x4.CreateScale(scale.X, -scale.Y, 1)
            * Matrix4x4.CreateTranslation(pixels.Min.X, pixels.Min.Y, 0);
    }

    static Vector2 Flat(Vector3 point) => new(point.X, point.Y);
}
