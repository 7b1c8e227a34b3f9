using Names = Code.Data.Path.Difference.Layer;

namespace Code.Difference;

/// <summary>Tells what the player has tapped.</summary>
public interface IDifferenceClickObserver
{
    event Action<DifferenceItem>? OnItemClicked;

    /// <summary>A miss, with its place in the world.</summary>
    event Action<Vector3>? OnHandleErrorClicked;
}

/// <summary>Lets misses count or not. They count when everybody who has switched them off has switched them on.</summary>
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

    /// <summary>
    /// Seconds within which a second tap at the same spot belongs to the first and does nothing by itself, and how far apart both
    /// may be, as a share of the view.
    /// </summary>
    const double DoubleTap = .35;

    const float Spot = .05f;

    static readonly int Layer = Layers.Mask(Names.Default);

    readonly SharedLock _ignoresMisses = new();
    Vector3 _lastPlace;
    double _lastTime = double.NegativeInfinity;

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
        if (IsRepeated(from))
            return;
        if (App.Current.Picking.Cast(from, Reach, Layer) is { } hit)
        {
            if (hit.Object.GetAbove<DifferenceItem>() is { } item)
                OnItemClicked?.Invoke(item);
        }
        else if (!_ignoresMisses.IsLocked)
            OnHandleErrorClicked?.Invoke(from);
    }

    bool IsRepeated(Vector3 place)
    {
        if (Time.RealNow - _lastTime < DoubleTap && Vector3.Distance(place, _lastPlace) < Spot * camera.View.Width)
            return true;
        (_lastPlace, _lastTime) = (place, Time.RealNow);
        return false;
    }
}
