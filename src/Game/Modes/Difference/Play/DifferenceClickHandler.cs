using Code.Utility.Common;
using Names = Code.Data.Path.Difference.Layer;

namespace Code.Difference;

/// <summary>Tells what the player has tapped.</summary>
public interface IDifferenceClickObserver
{
    event Action<DifferenceItem>? OnItemClicked;

    /// <summary>A miss, with its place in the world.</summary>
    event Action<Vector3>? OnHandleErrorClicked;
}

/// <summary>Lets misses count or not. Who has switched them off switches them on again; whoever else has done so still holds.</summary>
public interface IDifferenceClickHandler
{
    void ActivateErrorHandling();

    void DeactivateErrorHandling();
}

/// <summary>Looks what lies under a tap. Both views show the same world, so it does not matter which one was tapped.</summary>
public sealed class DifferenceClickHandler(IDifferenceInput input, Camera camera)
    : IDifferenceClickObserver,
        IDifferenceClickHandler,
        IInitializable,
        IDisposable
{
    /// <summary>How deep into the picture taps reach.</summary>
    const float Reach = 100;

    /// <summary>Who taps a find twice so quickly has clicked twice by habit, and has not missed.</summary>
    const double DoubleClick = .4;

    static readonly int Layer = Layers.Mask(Names.Default);

    readonly SharedLock _ignoresMisses = new();
    DifferenceItem? _last;
    double _lastTime;

    public event Action<DifferenceItem>? OnItemClicked;
    public event Action<Vector3>? OnHandleErrorClicked;

    public void Initialize() => input.OnClicked += Click;

    public void Dispose() => input.OnClicked -= Click;

    public void ActivateErrorHandling() => _ignoresMisses.Unlock();

    public void DeactivateErrorHandling() => _ignoresMisses.Lock();

    void Click(int viewIndex, Vector2 positionVS)
    {
        if (viewIndex is not (0 or 1))
            throw new ArgumentOutOfRangeException(null, $"Inrecognized view index: {viewIndex}.");
        var from = camera.ViewportToWorld(new(positionVS, 0));
        if (App.Current.Picking.Cast(from, Reach, Layer) is { } hit)
        {
            if (hit.Object.GetAbove<DifferenceItem>() is { } item)
                Find(item);
        }
        else if (!_ignoresMisses.IsLocked && !IsSecondClick(from))
            OnHandleErrorClicked?.Invoke(from);
    }

    void Find(DifferenceItem item)
    {
        (_last, _lastTime) = (item, Time.RealNow);
        OnItemClicked?.Invoke(item);
    }

    bool IsSecondClick(Vector3 point)
    {
        if (_last == null || Time.RealNow - _lastTime > DoubleClick)
            return false;
        var away = Vector3.Abs(point - _last.Transform.Position) * 2;
        return away.X <= _last.BoxCollider.Size.X && away.Y <= _last.BoxCollider.Size.Y;
    }
}
