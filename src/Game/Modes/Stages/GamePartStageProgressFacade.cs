namespace Code.Modes.Stages;

/// <summary>The strip below the panel with all stages, the coins at its end, and the number of the present one.</summary>
public sealed class GamePartStageProgressFacade : Component
{
    const float MarkerSize = 58;

    public Place Way;

    public GamePartStageSelectorFacade Selector = null!;

    /// <summary>What a stage brings.</summary>
    public Image Coin = null!;

    public List<GamePartStageProgressElement> Elements { get; } = [];

    /// <summary>Lays out as many stages as the level has.</summary>
    public void Build(int stages)
    {
        for (int i = 0; i < stages; i++)
            Elements.Add(Element(Way.Left + Way.Width * i / stages, Way.Width / stages));
        foreach (var element in Elements)
            element.Transform.MoveToFront();
        Coin.Transform.MoveToFront();
        Selector.Transform.MoveToFront();
    }

    GamePartStageProgressElement Element(float x, float step)
    {
        var line = Object.Image(new Art.StageLine(0), new Place(x, Way.Top, step, Way.Height));
        var marker = Object.Image(new Art.Marker(Art.Mark.Open), Place.Around(x, Way.MidY, MarkerSize, MarkerSize));
        return marker.Object.Add<GamePartStageProgressElement>(element =>
        {
            element.Separator = line;
            element.ActiveRoot = marker
                .Object.Image(new Art.Marker(Art.Mark.Found), Place.Around(x, Way.MidY, MarkerSize, MarkerSize))
                .Object;
            element.ActiveRoot.IsActive = false;
        });
    }
}
