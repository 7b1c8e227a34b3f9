namespace Code.Logic;

/// <summary>Looks what lies under a tap on the picture. A tap during which the zoom has changed belongs to the zooming.</summary>
public sealed class ClickDispatcher(
    ICameraReader cameraReader,
    IPressInputAction pressAction,
    IClickInputAction clickAction,
    Camera camera,
    TapJudge judge,
    bool searchesClosest
) : IClickDispatcher, IMissClickObserver, ILifecycle
{
    /// <summary>How deep into the picture taps reach.</summary>
    const float Reach = 100;

    readonly BoxCollider?[] _hitsBuffer = new BoxCollider?[5];
    float _startZoom;

    public event Action<Vector2>? OnMissClicked;

    public SharedLock Lock { get; } = new();

    public void Play()
    {
        pressAction.OnPerformed += OnPressPerformed;
        clickAction.OnPerformed += OnClickPerformed;
    }

    public void Stop()
    {
        pressAction.OnPerformed -= OnPressPerformed;
        clickAction.OnPerformed -= OnClickPerformed;
    }

    void OnPressPerformed(PressCallbackContext context)
    {
        _startZoom = cameraReader.GetZoom();
        judge.Press(context.Position);
    }

    void OnClickPerformed(ClickCallbackContext context)
    {
        if (Lock.IsLocked || !Approximately.Equal(cameraReader.GetZoom(), _startZoom) || judge.IsRepeated(context.Position))
            return;
        var from = camera.ScreenToWorld(new(context.Position, 0));
        var target = searchesClosest ? FindClosest(from) : App.Current.Picking.Cast(from, Reach)?.Object.Get<ClickObserver>();
        if (target.Exists())
            target.Clicked();
        else if (judge.IsGuess(context.Position))
            OnMissClicked?.Invoke(context.Position);
    }

    /// <summary>Where things overlap, the one whose middle is nearest is meant. Decoration is never in the way.</summary>
    ClickObserver? FindClosest(Vector3 from)
    {
        ClickObserver? best = null;
        float bestDistance = float.PositiveInfinity;
        int count = App.Current.Picking.Cast(from, Reach, _hitsBuffer);
        foreach (var hit in _hitsBuffer.AsSpan(0, count))
        {
            float distance = Vector3.Distance(from, hit!.Transform.Position);
            if (distance >= bestDistance || !hit.Object.TryGet(out ClickObserver? observer))
                continue;
            best = observer;
            bestDistance = distance;
        }
        return best;
    }
}
