namespace Code.Core.GamePart;

/// <summary>
/// The strip below the panel: the player's way through the level, with a marker for each break that is still to come.
/// </summary>
public sealed class StageProgressUpdate : Component, ISceneLoadCompleted, IProgressBarFacade
{
    /// <summary>More do not fit on the strip.</summary>
    const int MostMarkers = 8;

    const float MarkerSize = 66;

    public Place Way;
    public Image Line = null!;

    /// <summary>The player's face, which walks along the line.</summary>
    public RectTransform Traveller = null!;

    readonly List<StageProgressElement> _elements = [];
    IStage? _stage;

    public void Construct(IStage? stage) => _stage = stage;

    public void CompleteLoadScene()
    {
        Object.IsActive = true;
        int stages = _stage?.TotalStage ?? 0;
        for (int i = 0; i < Math.Min(stages - 1, MostMarkers); i++)
        {
            var element = Marker(Way.Left + Way.Width * (i + 1) / stages);
            _elements.Add(element);
            element.Object.IsActive = i >= _stage!.CurrentStage;
        }
        Traveller.MoveToFront();
    }

    public void UpdateText(int current, int max) { }

    public void UpdateProgressBar(int current, int max)
    {
        float walked = max > 0 ? current / (float)max : 0;
        Line.Art = new Drawn(new Art.StageLine(walked));
        Traveller.MoveAnchoredXTo(walked * Way.Width, BarLook.GrowTime).With(Ease.Out);
    }

    protected override void OnEnabled() => _stage?.OnStageComplete += StageCompleted;

    protected override void OnDisabled() => _stage?.OnStageComplete -= StageCompleted;

    void StageCompleted()
    {
        if (_stage!.CurrentStage < _elements.Count)
            _elements[_stage.CurrentStage].Hide();
    }

    StageProgressElement Marker(float x)
    {
        var root = Object.Layer("Marker");
        return root.Add<StageProgressElement>(element =>
        {
            element.Separator = root.Image(
                new Art.Marker(Art.Mark.Open),
                Place.Around(x, Way.MidY, MarkerSize, MarkerSize)
            ).Object;
            element.Icon = root.Image(new Art.Thing("Cup"), x, Way.MidY - 4, MarkerSize - 4).Object;
        });
    }
}
