namespace Code.Difference;

/// <summary>
/// Takes taps, and lets the hand that moves the camera of the journey move this one: it asks for a camera on the screen, and its
/// steps are told as steps on a view.
/// </summary>
public sealed class DifferenceInputV2(
    IPressInputAction pressAction,
    IClickInputAction clickAction,
    IReadOnlyList<DifferenceGameSideView> views
) : IDifferenceInput, ICameraController, ICameraReader, IInitializable, IDisposable
{
    readonly ViewPoints _points = new(views);
    bool _hasZoomed;

    public event Action<int, Vector2>? OnClicked;
    public event Action<Vector2>? OnMoved;
    public event Action<Vector2, float>? OnZoomed;

    event Action? ICameraReader.CompleteInitialize
    {
        add { }
        remove { }
    }

    public void Initialize()
    {
        pressAction.OnPerformed += Press;
        clickAction.OnPerformed += Click;
    }

    public void Dispose()
    {
        pressAction.OnPerformed -= Press;
        clickAction.OnPerformed -= Click;
    }

    public void MoveScreenDelta(Vector2 delta) => OnMoved?.Invoke(-delta / views[0].RectTransform.Size);

    /// <summary>The view counts as 1 large, so the step is the share that is seen less.</summary>
    public void ZoomDelta(float delta, Vector2 screenPosition)
    {
        _hasZoomed = true;
        if (_points.TryGetViewIndex(screenPosition, out _, out var positionVS))
            OnZoomed?.Invoke(positionVS, 1 - delta);
    }

    float ICameraReader.GetZoom() => 1;

    bool ICameraReader.IsInitialize() => true;

    void ICameraController.ZoomDelta(float delta) => throw new NotSupportedException("The views zoom around a point.");

    void ICameraController.MoveWorldDelta(Vector3 delta) =>
        throw new NotSupportedException("The hand knows nothing of the world.");

    void ICameraController.UpdateBounds() { }

    void ICameraController.SetStartSize() { }

    void Press(PressCallbackContext context) => _hasZoomed = false;

    /// <summary>A finger that stood still while another one pinched has not tapped.</summary>
    void Click(ClickCallbackContext context)
    {
        if (!_hasZoomed && _points.TryGetViewIndex(context.Position, out int index, out var positionVS))
            OnClicked?.Invoke(index, positionVS);
    }
}
