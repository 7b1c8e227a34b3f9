using System.Numerics;

namespace Roamly.Engine;

/// <summary>How a rectangle keeps its shape.</summary>
public enum AspectMode
{
    /// <summary>The height follows the width.</summary>
    FromWidth,
    FromHeight,

    /// <summary>As large as it can be inside its parent.</summary>
    Inside,

    /// <summary>As small as it can be and still cover its parent.</summary>
    Around,
}

/// <summary>Keeps the width of the object in proportion to its height.</summary>
public sealed class AspectFitter : Component, ILayoutFitter
{
    public AspectMode Mode
    {
        get;
        set
        {
            field = value;
            Object?.World.Changed();
        }
    }

    /// <summary>Width by height.</summary>
    public float Aspect
    {
        get;
        set
        {
            field = value;
            Object?.World.Changed();
        }
    } = 1;

    public void Fit(Axis axis)
    {
        if (Aspect <= 0)
            return;
        if (Mode == AspectMode.FromWidth)
            Rect.Height = Rect.Width / Aspect;
        else if (Mode == AspectMode.FromHeight)
            Rect.Width = Rect.Height * Aspect;
        else if (Rect.Parent is RectTransform { Size: var room })
        {
            bool byWidth = room.X / Aspect <= room.Y == (Mode == AspectMode.Inside);
            Rect.Size = byWidth ? new(room.X, room.X / Aspect) : new Vector2(room.Y * Aspect, room.Y);
        }
    }
}
